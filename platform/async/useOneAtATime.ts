import {start} from '@platform/async/start'
import {sleep} from '@platform/async/timing'
import {useRef, useState} from 'react'

/** In milliseconds, for what came of it. */
const READING_TIME = 3000

const underWay = new Set<Promise<void>>()

/**
 * Before everything is taken off the screen: resolves once no work behind a button is under
 * way, and the player could read what came of it.
 */
export async function untilAtRest(): Promise<void> {
  while (underWay.size > 0) {
    await Promise.all(underWay)
    await sleep(READING_TIME)
  }
}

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
  const run = (work: () => unknown) => {
    const running = new Promise<void>(ended =>
      start(runAlone(work).finally(ended)),
    )
    underWay.add(running)
    return running.finally(() => underWay.delete(running))
  }

  return {isBusy, run}
}
