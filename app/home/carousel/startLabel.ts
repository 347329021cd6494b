/*
 * Picks one of three texts by the time left: a clock, a count of days, or the one for a start that
 * has passed.
 */
import {millisecondsInDay} from '@app/domain/prompts'
import {getTimeRemaining} from '@app/domain/startTime'
import type {Translator} from '@app/domain/Translator'

const LONGEST_CLOCK_HOURS = 24
const texts = 'lobby.home.tarnelLive'

/** How long it is until a card's game starts, as its label says it. */
export function startLabel(
  i18n: Translator,
  startDate: string | undefined,
  now: number,
): string {
  const {totalMs, hours, minutes, seconds} = getTimeRemaining({
    scheduledTime: startDate,
    currentTime: now,
  })
  if (totalMs === undefined) return ''
  if (totalMs < 0) return i18n.t(`${texts}.timerComplete`)
  // At 24 h 59 min the hours are 24, so the clock stays; at 25 h it gives way to 1 day, as part
  // days are cut off.
  return Number(hours) <= LONGEST_CLOCK_HOURS
    ? i18n.t(`${texts}.timerLive`, {hours, minutes, seconds})
    : i18n.t(`${texts}.timerLong`, {
        count: Math.trunc(totalMs / millisecondsInDay),
      })
}
