import {start} from '@platform/async/start'
import {readFailed} from '@platform/reads'
import {useEffect, useState} from 'react'
import {refreshExpiredSession} from './refreshExpiredSession'

/** After which the player is told that something is wrong. */
const PATIENCE_MS = 12_000

/** For what waits for several of golf's reads, and not for one of its own. */
export function useLongWait(isWaiting = true) {
  const [attempt, setAttempt] = useState(0)
  const [isTooLong, setIsTooLong] = useState(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt waits anew
  useEffect(() => {
    if (!isWaiting) return
    const timer = setTimeout(setIsTooLong, PATIENCE_MS, true)
    return () => {
      clearTimeout(timer)
      setIsTooLong(false)
    }
  }, [isWaiting, attempt])

  return {
    isTooLong,
    tryAgain: () => {
      setAttempt(attempt + 1)
      start(refreshExpiredSession)
      start(readFailed('golf'))
    },
  }
}
