import {start} from '@platform/async/start'
import {useRef, useState} from 'react'

/**
 * For a question that the system asks: a second press waits for its answer. If
 * it fails, the player is still there to press again.
 */
export function useOneAtATime() {
  const [isBusy, setIsBusy] = useState(false)
  // Two presses may come before the screen is drawn again.
  const isRunning = useRef(false)

  const run = async (work: () => Promise<void>) => {
    if (isRunning.current) return
    isRunning.current = true
    setIsBusy(true)
    try {
      await work()
    } finally {
      isRunning.current = false
      setIsBusy(false)
    }
  }

  return {isBusy, ask: (work: () => Promise<void>) => start(run(work))}
}
