const SECOND = 1000
const MINUTE = 60 * SECOND
const HOUR = 60 * MINUTE

export type Moment = string | number | Date

const NO_TIME_LEFT = '00:00:00'

/** Also for a date that can't be read. */
export const hasPassed = (end: Moment, now: number): boolean =>
  !(+new Date(end) >= now)

const twoDigits = (count: number) => String(count).padStart(2, '0')

/** More whole hours than the threshold are told in days. */
export function timeLeft(
  end: Moment,
  now: number,
  dayFormatHoursThreshold = 0,
): string {
  if (hasPassed(end, now)) return NO_TIME_LEFT
  const left = +new Date(end) - now
  const hours = Math.floor(left / HOUR)
  if (dayFormatHoursThreshold && hours > dayFormatHoursThreshold) {
    return `${Math.floor(hours / 24)} Days`
  }
  const minutes = Math.floor(left / MINUTE) % 60
  const seconds = Math.floor(left / SECOND) % 60
  return [hours, minutes, seconds].map(twoDigits).join(':')
}
