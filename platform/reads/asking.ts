import {nextChance} from '@platform/async/untilAnswered'
import {crashReporter} from '@platform/crashReporter'
import {session} from '@platform/session'
import {hashKey, type Query, type QueryKey} from '@tanstack/react-query'
import {readsClient} from './client'
import {wasRefused} from './refusal'

export type Subject<Answer> = {
  /** Names it in plain values. Without one, nothing is read. */
  key: QueryKey | undefined
  ask: (signal: AbortSignal) => Promise<Answer>
  /** For what a store holds: puts the answer there, where the components read it. */
  take?(answer: Answer): void
  /** In milliseconds, from one try to the next. */
  longestPause?: number
}

/** Each subject belongs to a player. */
export const keyFor = (
  userId: string | undefined,
  key: QueryKey = [],
): QueryKey => [userId ?? null, ...key]

export const isOfPlayer = ([userId]: QueryKey): boolean =>
  userId === (session.now()?.userId ?? null)

const FIRST_PAUSE = 1000
const LONGEST_PAUSE = 30_000

export const queryOf = (key: QueryKey): Query | undefined =>
  readsClient.getQueryCache().get(hashKey(key))

/** The failure stands until an answer comes, not only until the next try. */
export const showFailure = (key: QueryKey, error: Error): void =>
  queryOf(key)?.setState({status: 'error', error})

/** By subject, what ends the pause before its next try. */
const pauses = new Map<string, () => void>()

export const isPausing = (key: QueryKey): boolean =>
  queryOf(key)?.state.fetchStatus === 'paused'
export function endPause(key: QueryKey): void {
  if (!isPausing(key)) return
  pauses.get(hashKey(key))?.()
  // At once: whoever reads again waits for this try.
  queryOf(key)?.setState({fetchStatus: 'fetching'})
}

async function pauseFor(
  milliseconds: number,
  key: QueryKey,
  signal: AbortSignal,
): Promise<void> {
  const id = hashKey(key)
  const pause = new AbortController()
  const end = () => pause.abort()
  signal.addEventListener('abort', end)
  pauses.set(id, end)
  queryOf(key)?.setState({fetchStatus: 'paused'})
  await nextChance(milliseconds, pause.signal)
  signal.removeEventListener('abort', end)
  if (pauses.get(id) === end) pauses.delete(id)
  if (!signal.aborted) queryOf(key)?.setState({fetchStatus: 'fetching'})
}

/**
 * Asks until an answer comes: after growing pauses, and at once when the player or the
 * connection returns. Only a refusal ends it, and that nobody waits any more.
 */
export async function asking<Answer>(
  key: QueryKey,
  signal: AbortSignal,
  {ask, take, longestPause = LONGEST_PAUSE}: Omit<Subject<Answer>, 'key'>,
): Promise<Answer> {
  const isWanted = () => !signal.aborted && isOfPlayer(key)
  for (let pause = FIRST_PAUSE; isWanted(); pause *= 2) {
    try {
      const answer = await ask(signal)
      if (!isWanted()) break
      take?.(answer)
      return answer
    } catch (failure) {
      if (wasRefused(failure)) throw failure
      if (!isWanted()) break
      const error =
        failure instanceof Error ? failure : new Error(String(failure))
      // Once: the next tries fail for the same reason.
      if (pause === FIRST_PAUSE) crashReporter.recordError(error)
      showFailure(key, error)
      await pauseFor(Math.min(pause, longestPause), key, signal)
    }
  }
  throw new Error('Nobody waits for the answer any more')
}
