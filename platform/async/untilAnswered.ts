import {appState} from '@platform/appState'
import {network} from '@platform/network'
import {start} from './start'

const FIRST_PAUSE = 1000
const LONGEST_PAUSE = 30_000

/**
 * Asks again until an answer comes: after growing pauses, and at once when the
 * player comes back to the app or the connection comes back. Only for reads.
 * Resolves to undefined once the signal ends it.
 */
export async function untilAnswered<Answer>(
  ask: () => Promise<Answer>,
  signal: AbortSignal,
): Promise<Answer | undefined> {
  for (let pause = FIRST_PAUSE; !signal.aborted; pause *= 2) {
    try {
      return await ask()
    } catch {
      await nextChance(Math.min(pause, LONGEST_PAUSE), signal)
    }
  }
}

/** The same for an effect, whose end ends it. */
export function keepAsking(ask: () => Promise<unknown>): () => void {
  const asking = new AbortController()
  start(untilAnswered(ask, asking.signal))
  return () => asking.abort()
}

function nextChance(pause: number, signal: AbortSignal): Promise<void> {
  return new Promise(resolve => {
    const timer = setTimeout(end, pause)
    const stopWatching = [
      appState.onChange(phase => phase === 'active' && end()),
      network.onChange(({isConnected}) => isConnected && end()),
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
