import {clock} from '@platform/clock'

const COUNTDOWN_MS = 5 * 60 * 60 * 1000

/** Whether a moment is so near, or past, that a countdown tells more than its date. */
export function isCountedDown(
  moment: string | undefined,
  now: number = clock.now(),
): boolean {
  return Date.parse(moment ?? '') - now < COUNTDOWN_MS
}
