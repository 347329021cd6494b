/*
 * Turns the raw fields of a scoreboard row into the texts for score, position and progress.
 * Missing values end in one shared "unavailable" text.
 */
import {momentOf} from '@platform/dates/momentOf'
import type {I18nManager} from '@services/i18n/I18nManager'
import type {EventScoreboardRow} from '@services/shared/records'

type Texts = Pick<I18nManager, 't' | 'exists'>

/** Strokes to par: "E", "+3", "-4". */
export function getFormattedGolfScore(
  score: number | null | undefined,
  i18n: Texts,
): string {
  if (score === undefined || score === null) {
    return i18n.t('eventScoreboard.unavailable')
  }
  if (score === 0) return i18n.t('golfScoring.even')
  // A negative number brings its own minus sign, so only scores above par need a text.
  return score > 0 ? i18n.t('golfScoring.abovePar', {score}) : `${score}`
}

export function getFormattedPosition(
  {exitStatus, displayPosition}: EventScoreboardRow,
  i18n: Texts,
): string {
  if (!exitStatus) {
    return displayPosition || i18n.t('eventScoreboard.unavailable')
  }
  // An exit status outranks the position: "T4" with "CUT" reads "CUT".
  const key = `eventScoreboard.exitStatuses.${exitStatus}`
  return i18n.exists(key) ? i18n.t(key) : exitStatus
}

/** How the round goes, or when it begins. */
export function getFormattedThru(
  {hasStartedRound, roundScore, thru, exitStatus, teeTime}: EventScoreboardRow,
  i18n: Texts,
): string {
  // A started round is shown even beside an exit status: -2 and "14" read "-2 14".
  if (hasStartedRound) {
    return `${getFormattedGolfScore(roundScore, i18n)} ${thru ?? ''}`
  }
  const start = exitStatus ? undefined : momentOf(teeTime)
  return start?.format('h:mma') ?? i18n.t('eventScoreboard.unavailable')
}
