import {start} from '@platform/async/start'
import {useRef, useState} from 'react'

/** For the work behind a button: a second press while it runs does nothing. */
export function useOneAtATime() {
  const [isBusy, setIsBusy] = useState(false)
  // Two presses may come before the screen is drawn again.
  const isRunning = useRef(false)

  const runAlone = async (work: () => unknown) => {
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

  /** Resolves when the work has ended, or at once when other work is under way. */
  const run = (work: () => unknown) =>
    new Promise<void>(ended => start(runAlone(work).finally(ended)))

  return {isBusy, run}
}
