import {LONGEST_TIMER_MS} from '@platform/async/timing'
import {clock} from '@platform/clock'
import uniq from 'lodash/uniq'
import {useEffect, useEffectEvent} from 'react'

/** Tells when picks lock. Give the list of locks anew only when it has changed. */
export function useLocks(
  lockTimes: readonly (string | undefined)[],
  onLock: () => unknown,
): void {
  const tell = useEffectEvent(onLock)
  useEffect(() => {
    const timers = uniq(lockTimes)
      .map(time => Date.parse(time ?? '') - clock.now())
      .filter(wait => wait > 0 && wait < LONGEST_TIMER_MS)
      .map(wait => setTimeout(() => tell(), wait))
    return () => timers.forEach(clearTimeout)
  }, [lockTimes])
}
