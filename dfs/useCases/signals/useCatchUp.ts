import {start} from '@platform/async/start'
import {LONGEST_TIMER_MS} from '@platform/async/timing'
import {clock} from '@platform/clock'
import uniq from 'lodash/uniq'
import {useEffect, useEffectEvent, useRef} from 'react'
import {useAppState} from './useAppState'
import {useSSEListener} from './useSSEListener'

/** On return the live events are followed again within moments, which calls for the same. */
const TOGETHER_MS = 1000

/**
 * Reads again what may have changed unheard: while the app was away or its live events were
 * cut off, and when picks lock. Give the list of locks anew only when it has changed.
 */
export function useCatchUp(
  reload: () => unknown,
  lockTimes?: readonly (string | undefined)[],
): void {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  const catchUp = useEffectEvent(reload)
  const miss = () => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => start(() => catchUp()), TOGETHER_MS)
  }
  useAppState({onReturnToForeground: miss})
  useSSEListener('reopened', miss)

  const atLock = useEffectEvent(miss)
  useEffect(() => {
    const timers = uniq(lockTimes)
      .map(time => Date.parse(time ?? '') - clock.now())
      .filter(wait => wait > 0 && wait < LONGEST_TIMER_MS)
      .map(wait => setTimeout(() => atLock(), wait))
    return () => timers.forEach(clearTimeout)
  }, [lockTimes])
}
