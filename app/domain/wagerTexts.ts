/*
 * Words a wager's outcome and the title under its question, with all wording taken from the
 * translator. Both functions choose a text by an enum value and fill in its parameters. Missing
 * amounts, odds or fields lead to a fallback and not to an error of their own.
 */
import {ENUMS, type WagerResult} from '@services/shared/enums'
import type {GolfChoice} from '@services/shared/records'
import {formatCents} from './money'
import type {Translator} from './Translator'

const {wagerResults, questionTypes, labels: questionLabels} = ENUMS

/** What came or can come of a wager. Amounts are in cents. */
export function formatWagerResult({
  wagerResult,
  score,
  amountRisked,
  i18n,
  decimalOdds,
}: {
  wagerResult?: WagerResult
  score?: number
  amountRisked?: number
  i18n: Translator
  /** Not rounded. */
  decimalOdds?: number
}): string {
  switch (wagerResult) {
    case wagerResults.won:
      return i18n.t('questionComponent.won', {score: formatCents(score)})
    case wagerResults.lost:
      // A lost wager shows what was risked; its score isn't used.
      return i18n.t('questionComponent.lost', {
        score: formatCents(amountRisked),
      })
    case wagerResults.push:
      return i18n.t('questionComponent.push')
    case wagerResults.canceled:
      return i18n.t('questionComponent.canceled')
    default: {
      // Fails to compile once WagerResult gets a value without a case above, which would otherwise
      // be shown as an open wager.
      wagerResult satisfies undefined
      // Decimal odds include the stake, hence the 1 taken off: 2.5 on 200 cents gains 300. Missing
      // odds count as 1 and so gain nothing.
      const gain = ((decimalOdds ?? 1) - 1) * (amountRisked ?? 0)
      return i18n.t('questionComponent.toWin', {
        maxFutureGain: `+${formatCents(withoutNoise(gain))}`,
      })
    }
  }
}

/** A gain of 199.99999999999997 cents is $2, not the $1 that cutting leaves. */
const withoutNoise = (cents: number) => Math.round(cents * 1e6) / 1e6

export function formatQuestionBottomTitle({
  questionType,
  questionTitle,
  questionExtendedFields,
  alternateChoice,
  labels,
  i18n,
}: {
  questionType?: string
  questionTitle?: string
  questionExtendedFields?: Record<string, unknown>
  /** The one that the player didn't pick. */
  alternateChoice?: GolfChoice
  labels?: readonly string[]
  i18n: Translator
}): string | undefined {
  const {shortQuestionTitle, roundIndex} = questionExtendedFields ?? {}
  if (questionType === questionTypes.matchupWagering) {
    // The round's text brings its own leading blank, so a matchup without a round, or with round
    // 0, gets an empty text there.
    return i18n.t('questionComponent.matchup', {
      otherName: alternateChoice?.title ?? '',
      roundInfo: roundIndex
        ? ` ${i18n.t('questionComponent.round', {roundIndex})}`
        : '',
    })
  }
  if (questionType === questionTypes.eventWinnerWagering) {
    const isWholeTournament = labels?.includes(
      questionLabels.fullTournamentWinner,
    )
    return i18n.t(
      isWholeTournament
        ? 'questionComponent.tournamentWinner'
        : 'questionComponent.singleRoundWinner',
      {roundIndex},
    )
  }
  // The extended fields are of unknown type, so a short title counts just when it is a text with
  // something in it; null or an empty one gives way to the full title.
  return typeof shortQuestionTitle === 'string' && shortQuestionTitle
    ? shortQuestionTitle
    : questionTitle
}
