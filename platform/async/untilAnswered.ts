import {appState} from '@platform/appState'
import {isFinal} from '@platform/http/refusals'
import {network} from '@platform/network'
import {start} from './start'

/** In milliseconds. */
export const FIRST_PAUSE = 1000
export const LONGEST_PAUSE = 30_000

/**
 * Asks again until an answer comes: after growing pauses, and at once when the
 * player comes back to the app or the connection comes back. Only for reads, and for
 * what the server does once however often it is asked.
 * Resolves to undefined once the signal ends it.
 */
export async function untilAnswered<Answer>(
  ask: () => Promise<Answer>,
  signal: AbortSignal,
  longestPause = LONGEST_PAUSE,
): Promise<Answer | undefined> {
  for (let pause = FIRST_PAUSE; !signal.aborted; pause *= 2) {
    try {
      return await ask()
    } catch (failure) {
      if (isFinal(failure)) throw failure
      await nextChance(Math.min(pause, longestPause), signal)
    }
  }
}

/** The same for an effect, whose end ends it. */
export function keepAsking(
  ask: () => Promise<unknown>,
  longestPause?: number,
): () => void {
  const asking = new AbortController()
  start(untilAnswered(ask, asking.signal, longestPause))
  return () => asking.abort()
}

/** Ends with the pause, in milliseconds, or as soon as another try is worth it. */
export function nextChance(pause: number, signal: AbortSignal): Promise<void> {
  return new Promise(resolve => {
    const stopWatching = [
      appState.onChange(phase => phase === 'active' && end()),
      network.onReturn(end),
    ]
    const timer = setTimeout(end, pause)
    signal.addEventListener('abort', end)
    if (signal.aborted) end()

    function end() {
      clearTimeout(timer)
      signal.removeEventListener('abort', end)
      for (const stop of stopWatching) stop()
      resolve()
    }
  })
}
