/*
 * Turns counts, seconds and cents into display text, and start times into time left. The text
 * functions are pure; the two time functions compare against the platform's `clock`, so they must
 * be called again to stay current.
 */
import {clock} from '@platform/clock'

type Missing = null | undefined

/**
 * Puts a comma wherever the digits that follow form whole groups of three; `\B` keeps one from
 * landing in front, so 123456 becomes 123,456.
 */
const grouped = (digits: number | string) =>
  String(digits).replace(/\B(?=(\d{3})+$)/g, ',')

/**
 * Zero is a real count and reads "0"; a missing one gives no text.
 */
export function formatPlayerPickCount(count: number | Missing): string {
  return count === null || count === undefined ? '' : grouped(count)
}

const twoDigits = (value: number) => String(value).padStart(2, '0')

/** ":07", ":42", "2:05", "12:34" and, from an hour on, "1:02:05". */
export function formatCountdownTimer(seconds: number | Missing): string {
  const left = seconds ?? 0
  const hours = Math.floor(left / 3600)
  const minutes = Math.floor((left % 3600) / 60)
  const rest = `:${twoDigits(left % 60)}`
  if (hours > 0) return `${hours}:${twoDigits(minutes)}${rest}`
  return minutes > 0 ? `${minutes}${rest}` : rest
}

/** In whole dollars. */
export function formatJackpot(cents: number | Missing): string {
  return cents ? `$${grouped(Math.round(cents / 100))}` : ''
}

/** With cents only where there are any. */
export function formatWinnings(cents: number | Missing): string {
  // Zero winnings count as none. Otherwise 123450 cents split into 1,234 dollars and a rest of 50.
  if (!cents) return ''
  const rest = cents % 100
  const dollars = grouped(Math.floor(cents / 100))
  return `$${dollars}${rest ? `.${twoDigits(rest)}` : ''}`
}

export const splitGameCardTitleText = (text: string) => text.split('\n')

type Time = string | number | Missing

/** In milliseconds; 0 once it has passed. */
export function getTimerValue(time: Time): number {
  if (!time) return 0
  return Math.max(0, new Date(time).getTime() - clock.now())
}

/**
 * A missing start time counts as elapsed, and so does the exact moment of the start.
 */
export function hasHostStartTimeElapsed(time: Time): boolean {
  return !time || clock.now() >= new Date(time).getTime()
}
