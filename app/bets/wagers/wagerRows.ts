/*
 * Makes the display rows for wagers out of the wager itself and the records it refers to. Both row
 * makers start from the same common part and add their own amount and outcome. They differ when
 * texts are missing: a pending wager still becomes a row, a resolved one is left out.
 */
import type {WagerRecords} from '@app/bets/data/useWagerRecords'
import {questionTitle} from '@app/bets/questionTitle'
import {formatCents} from '@app/domain/money'
import {formatOdds, Odds} from '@app/domain/odds'
import type {Translator} from '@app/domain/Translator'
import {Colors} from '@app/theme/Colors'
import {AssetUtil} from '@app/ui/AssetUtil'
import {isDefined} from '@platform/values/isDefined'
import type {TextKey} from '@services/i18n/I18nManager'
import type {WagerResult} from '@services/shared/enums'
import type {CurrentConfig} from '@services/shared/RemoteConfig'
import type {
  Odds as FractionalOdds,
  GolfPlayer,
  GolfQuestion,
  Wager,
} from '@services/shared/records'
import type {WagerRowProps} from './WagerRow'

/**
 * Used as the path when the question has no image of its own.
 */
const GREY_GOLFER = '/questions/greyGolf.png'

/** "+150", "-200". */
export function oddsText(odds: FractionalOdds | undefined): string {
  // Without odds the number is 0 and the text "+0". A minus sign comes with the number itself, so
  // just the plus has to be added.
  const american = formatOdds(odds, Odds.American) ?? 0
  return american < 0 ? `${american}` : `+${american}`
}

/** Of the golfer, else of the question. */
function wagerPicture({
  config,
  player,
  question,
}: {
  config: CurrentConfig | null
  player: GolfPlayer | undefined
  question: GolfQuestion | undefined
}): string | undefined {
  // An empty path counts as missing here, because || is used and not ??.
  const path = question?.extendedFields?.image?.path || GREY_GOLFER
  return (
    AssetUtil.constructPlayerImageURL({config, player}) ??
    AssetUtil.constructGeneralAssetURL({
      config,
      image: {path},
      contentType: 'media',
    })
  )
}

type Given = WagerRecords & {
  config: CurrentConfig | null
  i18n: Translator
}

export type WagerRowRecord = WagerRowProps & {id: string}

/**
 * Any of the records may not have arrived yet. The lookups then give undefined, and the title or
 * subtitle stays open instead of the row failing.
 */
function commonOf(wager: Wager, {questions, choices, players, config}: Given) {
  const question = questions[wager.questionId]
  const choice = choices[wager.choiceId]
  const player = players[choice?.choiceData?.playerId ?? '']
  return {
    id: wager._id,
    picture: wagerPicture({config, player, question}),
    title: choice?.title,
    subtitle: questionTitle(question),
    odds: oddsText(wager.odds),
  }
}

/**
 * Sets no outcome colour, so the row keeps its default.
 */
export const pendingRow = (wager: Wager, given: Given): WagerRowRecord => ({
  ...commonOf(wager, given),
  amount: given.i18n.t('leaderboard.amountRisked', {
    wager: formatCents(wager.amountRisked),
  }),
  outcome: given.i18n.t('leaderboard.toWin', {
    toWin: formatCents(wager.wagerScore?.maxFutureGain),
  }),
})

/**
 * Each result must have an entry, so a new one can't be forgotten unnoticed. A push has neither
 * label nor colour: its outcome is the bare amount in the default colour.
 */
const OUTCOMES: Record<
  WagerResult,
  {label: TextKey; color: string} | undefined
> = {
  won: {
    label: 'leagueMatchup.resultsTab.winnerLabel',
    color: Colors.winnerGreen,
  },
  lost: {
    label: 'leagueMatchup.resultsTab.loserLabel',
    color: Colors.loserRed,
  },
  push: undefined,
  canceled: {
    label: 'leagueMatchup.resultsTab.canceledLabel',
    color: Colors.canceledOrange,
  },
}

/** Nothing for a wager whose question or choice has no title to show. */
export function resolvedRow(
  wager: Wager,
  given: Given,
): WagerRowRecord | undefined {
  const common = commonOf(wager, given)
  if (!common.title || !common.subtitle) return undefined
  const {i18n} = given
  const {wagerResult, score} = wager.wagerScore ?? {}
  // An unscored wager has no result and a push has no entry; both end in the empty object, leaving
  // label and colour undefined.
  const {label, color} = (wagerResult && OUTCOMES[wagerResult]) ?? {}
  const gain = isDefined(score) ? formatCents(score) : ''
  return {
    ...common,
    amount: `${i18n.t('leagueMatchup.resultsTab.wagerLabel')}: ${formatCents(wager.amountRisked)}`,
    outcome: label ? `${i18n.t(label)}: ${gain}` : gain,
    outcomeColor: color,
  }
}
