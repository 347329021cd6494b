import {clock} from '@platform/clock'

/**
 * How long it is until a moment: `total` in milliseconds, negative once it has
 * passed and not a number for an unreadable date, and the seconds that remain
 * below a minute.
 */
export function getTimeRemaining(dateText?: string | null): {
  total: number
  seconds: number
} {
  const total = Date.parse(dateText ?? '') - clock.now()
  return {total, seconds: Math.floor((total / 1000) % 60)}
}
