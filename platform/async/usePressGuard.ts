import {useCallback, useRef} from 'react'
import {start} from './start'

/**
 * For presses that open or send something: the first one acts, and those that follow
 * within the time do nothing. Give it the work anew with each press.
 */
export function usePressGuard(ms: number) {
  const lastPress = useRef(Number.NEGATIVE_INFINITY)
  return useCallback(
    (work: () => unknown): void => {
      const now = performance.now()
      if (now - lastPress.current < ms) return
      lastPress.current = now
      start(work)
    },
    [ms],
  )
}
