import {start} from '@platform/async/start'
import {useEffect, useEffectEvent, useRef} from 'react'

/**
 * Work that follows a burst once, so many milliseconds after its last call, and never
 * once the screen has gone.
 */
export function useTrailing(
  milliseconds: number,
  work: () => unknown,
): () => void {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const run = useEffectEvent(work)
  useEffect(() => () => clearTimeout(timer.current), [])

  return () => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => start(() => run()), milliseconds)
  }
}
