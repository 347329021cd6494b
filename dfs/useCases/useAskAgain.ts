import {wasRefused} from '@dfs/errors/wasRefused'
import {start} from '@platform/async/start'
import {nextChance} from '@platform/async/untilAnswered'
import {useEffect, useEffectEvent} from 'react'

const PAUSE_MS = 5000

/**
 * Asks again by itself for what couldn't be read, unless the server refused it. Each
 * failure has to be an error of its own.
 */
export function useAskAgain(error: Error | null, ask: () => unknown): void {
  const again = useEffectEvent(ask)
  useEffect(() => {
    if (!error || wasRefused(error)) return
    const waiting = new AbortController()
    start(async () => {
      await nextChance(PAUSE_MS, waiting.signal)
      if (!waiting.signal.aborted) await again()
    })
    return () => waiting.abort()
  }, [error])
}
