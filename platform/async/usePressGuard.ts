import {useCallback, useRef} from 'react'
import {start} from './start'

/**
 * For presses that open or send something: the first one acts, and those that follow
 * within the time do nothing. Give it the work anew with each press, and the press's own
 * `timeStamp` where it may wait: a busy device handles presses late, and then all at once.
 */
export function usePressGuard(ms: number) {
  const lastPress = useRef(Number.NEGATIVE_INFINITY)
  return useCallback(
    (work: () => unknown, time = performance.now()): void => {
      if (time - lastPress.current < ms) return
      lastPress.current = time
      start(work)
    },
    [ms],
  )
}
