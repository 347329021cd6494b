import {useMemo, useRef} from 'react'

/**
 * A page that moves money ends once, however often it says so: whatever it reports
 * after its outcome is dropped.
 */
export function useOutcome() {
  const hasEnded = useRef(false)
  return useMemo(
    () => ({
      /** Does nothing when the page has ended before. */
      end(work: () => unknown): void {
        if (hasEnded.current) return
        hasEnded.current = true
        work()
      },
      /** The outcome came to nothing, so the page may report another one. */
      reopen(): void {
        hasEnded.current = false
      },
    }),
    [],
  )
}
