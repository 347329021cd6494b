import {appState} from '@platform/appState'
import {network} from '@platform/network'
import {start} from './start'

const FIRST_PAUSE = 1000
const LONGEST_PAUSE = 30_000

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
    } catch {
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

/** Each on its own: one that gets no answer keeps none of the others waiting. */
export function keepAskingAll(asks: (() => Promise<unknown>)[]): () => void {
  const ends = asks.map(ask => keepAsking(ask))
  return () => {
    for (const end of ends) end()
  }
}

/** Ends with the pause, in milliseconds, or as soon as another try is worth it. */
export function nextChance(pause: number, signal: AbortSignal): Promise<void> {
  return new Promise(resolve => {
    const timer = setTimeout(end, pause)
    const stopWatching = [
      appState.onChange(phase => phase === 'active' && end()),
      network.onReturn(end),
    ]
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
