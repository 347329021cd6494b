import {useNow} from '@platform/clock/useNow'

type SecondsLeft = {
  /** Until the lock, in milliseconds; nothing without one. */
  totalMs?: number
  /** What the clock shows. */
  seconds?: string
}

/** The clock stands at the answer time until the lock is nearer than that. */
export function secondsLeft(
  lockTime: string | undefined,
  answerSeconds: number,
  now: number,
): SecondsLeft {
  const lock = Date.parse(lockTime ?? '')
  if (Number.isNaN(lock)) return {}
  const totalMs = lock - now
  const answerMs = Math.round(answerSeconds / 5) * 5 * 1000 || 0
  const shown = Math.trunc(Math.min(totalMs, answerMs) / 1000)
  return {totalMs, seconds: String(Math.max(0, shown)).padStart(2, '0')}
}

/** Read off the clock each second, so that it can't drift. */
export function useSecondsTimer(
  lockTime: string | undefined,
  answerSeconds: number,
): SecondsLeft {
  return secondsLeft(lockTime, answerSeconds, useNow())
}
