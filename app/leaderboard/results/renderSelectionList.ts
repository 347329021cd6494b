/*
 * Joins the wagers of a page with their questions, choices, scores and players, and gives those
 * that qualify a row of finished texts. The lookups go by id through the maps that come with the
 * page, so nothing is fetched here. A wager that lacks a needed part is dropped without an error.
 * A page can therefore give fewer rows than it has wagers, or none, and `History` reads on in that
 * case.
 */
import {outcomeColor} from '@app/bets/outcomeColor'
import type {WagerRowRecord} from '@app/bets/wagers/wagerRows'
import {oddsText} from '@app/bets/wagers/wagerRows'
import {formatCents} from '@app/domain/money'
import {formatOdds, Odds} from '@app/domain/odds'
import type {Translator} from '@app/domain/Translator'
import {
  formatQuestionBottomTitle,
  formatWagerResult,
} from '@app/domain/wagerTexts'
import type {GolfPlayersState} from '@app/store/slices/players'
import {AssetUtil} from '@app/ui/AssetUtil'
import type {CurrentConfig} from '@services/shared/RemoteConfig'
import type {ResultsPage} from './useMyResults'

/** Only golfers have pictures that suit the round frame. */
const isGolferPath = (path: string | undefined) => path?.includes('/players/')

/** A page's wagers as rows: those that the scoring gave or took money for. */
export function renderSelectionList({
  entry,
  questions,
  choices,
  wagers,
  players,
  config,
  i18n,
}: ResultsPage & {
  players: GolfPlayersState
  config: CurrentConfig | null
  i18n: Translator
}): WagerRowRecord[] {
  // An empty array drops the wager and a plain object becomes its row, so the rows keep the order
  // of the wagers.
  return wagers.flatMap(wager => {
    const {_id, questionId, choiceId, amountRisked, odds} = wager
    const question = questions[questionId]
    const choice = choices[choiceId]
    // Scores are filed by question and then by the wager's own id, which keeps two wagers on one
    // question apart.
    const scored =
      entry.scoring?.questionScores?.[questionId]?.wagerScores?.[_id]
    // The first choice that wasn't picked counts as the opponent: of a and b with a picked, it is
    // b. Any further choices are passed over.
    const otherId = question?.choiceIds?.find(id => id !== choiceId)
    const alternateChoice = choices[otherId ?? '']
    // Zero fails here just as a missing value does, for the score as for the stake. A score below
    // zero passes, so losses can be listed.
    if (!odds || !scored?.score || !amountRisked) return []
    // The picked choice isn't among the conditions; without it the row still comes, with an
    // undefined title.
    if (!question || !alternateChoice) return []

    const {wagerResult, score} = scored
    const image = question.extendedFields?.image
    const player = players[choice?.choiceData?.playerId ?? '']
    // The question's picture is used only when the golfer's own comes out null or undefined.
    return {
      id: _id,
      picture:
        AssetUtil.constructPlayerImageURL({config, player}) ??
        AssetUtil.constructGeneralAssetURL({
          config,
          image: isGolferPath(image?.path) ? image : undefined,
          contentType: 'media',
        }),
      pictureFallback: AssetUtil.placeholderPgaAvatar(),
      title: choice?.title,
      subtitle: formatQuestionBottomTitle({
        questionType: question.type,
        questionTitle: question.title,
        questionExtendedFields: question.extendedFields,
        alternateChoice,
        labels: question.labels,
        i18n,
      }),
      odds: oddsText(odds),
      amount: i18n.t('questionComponent.wager', {
        amountRisked: formatCents(amountRisked),
      }),
      outcome: formatWagerResult({
        wagerResult,
        score,
        amountRisked,
        i18n,
        decimalOdds: formatOdds(odds, Odds.Decimal, false),
      }),
      outcomeColor: outcomeColor(wagerResult),
    }
  })
}
