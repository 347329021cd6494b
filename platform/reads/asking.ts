import {
  FIRST_PAUSE,
  LONGEST_PAUSE,
  nextChance,
} from '@platform/async/untilAnswered'
import {crashReporter} from '@platform/crashReporter'
import {isFinal} from '@platform/http/refusals'
import {isOfPlayer, type PlayersKey, queryOf, type Subject} from './subject'

/** The failure stands until an answer comes, not only until the next try. */
export const showFailure = (key: PlayersKey, error: Error): void =>
  queryOf(key)?.setState({status: 'error', error})

/** Somebody waits for the try that is on its way. Whatever is there already stays. */
export function hideFailure(key: PlayersKey): void {
  const query = queryOf(key)
  if (!query?.state.data) query?.setState({status: 'pending', error: null})
}

/** Nothing is on its way: the next try is waited for. */
export const isPausing = (key: PlayersKey): boolean =>
  queryOf(key)?.state.fetchStatus === 'paused'

/**
 * Asks until an answer comes: after growing pauses, and at once when the player or the
 * connection returns. It ends when asking again is useless, or nobody waits any more.
 */
export async function asking<Answer>(
  key: PlayersKey,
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
      if (isFinal(failure)) throw failure
      if (!isWanted()) break
      const error =
        failure instanceof Error ? failure : new Error(String(failure))
      // Once: the next tries fail for the same reason.
      if (pause === FIRST_PAUSE) crashReporter.recordError(error)
      showFailure(key, error)
      queryOf(key)?.setState({fetchStatus: 'paused'})
      await nextChance(Math.min(pause, longestPause), signal)
      if (!signal.aborted) queryOf(key)?.setState({fetchStatus: 'fetching'})
    }
  }
  throw new Error('Nobody waits for the answer any more')
}

/** What the cache calls; it takes no undefined. */
export const answerTo =
  <Answer>(key: PlayersKey, subject: Omit<Subject<Answer>, 'key'>) =>
  async ({signal}: {signal: AbortSignal}) => ({
    answer: await asking(key, signal, subject),
  })
