/*
 * Turns a span of milliseconds into clock text, cutting each unit from what the next larger one
 * leaves over.
 */
import {lpad} from '@app/domain/words'

const SECOND = 1000
const MINUTE = 60 * SECOND
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR

/** "02:03:09", and from one day on "1 day 5:03:09"; the milliseconds are cut. */
export function clockText(remainingMs: number): string {
  // Written as a negation so that NaN, which an unreadable date yields, also ends here and not as
  // "NaN" in the text.
  if (!(remainingMs > 0)) return '00:00:00'
  const days = Math.floor(remainingMs / DAY)
  const hours = Math.floor((remainingMs % DAY) / HOUR)
  const minutes = lpad(Math.floor((remainingMs % HOUR) / MINUTE), 2)
  const seconds = lpad(Math.floor((remainingMs % MINUTE) / SECOND), 2)
  if (days === 0) return `${lpad(hours, 2)}:${minutes}:${seconds}`
  return `${days} ${days === 1 ? 'day' : 'days'} ${hours}:${minutes}:${seconds}`
}
