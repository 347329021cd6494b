import {session} from '@platform/session'
import {CancelledError, QueryObserver} from '@tanstack/react-query'
import {answerTo} from './asking'
import {readsClient} from './client'
import {reread} from './reread'
import {
  isOfPlayer,
  keyFor,
  type PlayersKey,
  queryOf,
  type Section,
  type Subject,
  type SubjectKey,
} from './subject'
import {atOnce, gathered} from './turns'

/*
 * What is read belongs to a subject. Components read theirs with `useRead`, or `usePages` for a
 * list that grows, for as long as they are shown. Whatever the way, there are these reasons to
 * read again, and each has one word:
 *
 * - `readNow`: after a press, or after a change that the player has made. It waits for no pause,
 *   and what has failed counts as loading again. All others leave a page as it is meanwhile.
 * - `readSoon`: after a live event. Bursts are read once, and a busy subject every few seconds.
 * - `readMissed`: anything may have changed unheard, since the player was away, live events
 *   weren't heard, or the server refuses what is offered. All that is shown of the section, or of
 *   the part of it that is named further, is read once, like that.
 * - `readFailed`: after a press on "Try again" where several subjects are waited for.
 * - `readMore`: the next page of a list.
 *
 * Each asks until an answer comes or asking again is useless, and does nothing without a key.
 * `readNow` and `readSoon` are here for what no component shows. The hooks return them for their
 * own subject; those never reject, since the hook tells of the failure.
 */

/**
 * For what a store holds. Resolves to nothing once the player has left, and rejects only when
 * asking again is useless.
 */
const readWith =
  (inTurn: typeof atOnce) =>
  async <Answer>({
    key,
    ...subject
  }: Subject<Answer>): Promise<Answer | undefined> => {
    if (!key) return undefined
    const queryKey = keyFor(session.now()?.userId, key)
    const query = {queryKey, queryFn: answerTo(queryKey, subject)}
    // A screen that shows the same may be left meanwhile: it must not take the read along.
    const letGo = new QueryObserver(readsClient, {
      ...query,
      enabled: false,
    }).subscribe(() => {})
    try {
      return (await inTurn(queryKey, () => readsClient.fetchQuery(query)))
        .answer
    } catch (failure) {
      const hasLeft = failure instanceof CancelledError || !isOfPlayer(queryKey)
      if (!hasLeft) throw failure
    } finally {
      letGo()
    }
  }

export const readNow = readWith(atOnce)
export const readSoon = readWith(gathered)

const shownOf = (...part: SubjectKey) =>
  readsClient
    .getQueryCache()
    .findAll({
      queryKey: keyFor(session.now()?.userId, part),
      type: 'active',
    })
    .map(({queryKey}) => queryKey as unknown as PlayersKey)

export async function readMissed(...part: SubjectKey): Promise<void> {
  await Promise.all(
    shownOf(...part).map(key => gathered(key, () => reread(key))),
  )
}

export async function readFailed(section: Section): Promise<void> {
  const failed = shownOf(section).filter(key => queryOf(key)?.state.error)
  await Promise.all(failed.map(key => atOnce(key, () => reread(key))))
}
