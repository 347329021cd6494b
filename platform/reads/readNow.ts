import {session} from '@platform/session'
import {CancelledError} from '@tanstack/react-query'
import {asking, isOfPlayer, keyFor, type Subject} from './asking'
import {readsClient} from './client'
import {readAnew, readGathered} from './following'

/**
 * For what a store holds. Resolves to nothing once the player has left, and rejects only when
 * the server refuses.
 */
const readWith =
  (when: typeof readAnew) =>
  async <Answer>({
    key,
    ...subject
  }: Subject<Answer>): Promise<Answer | undefined> => {
    if (!key) return undefined
    const queryKey = keyFor(session.now()?.userId, key)
    const read = () =>
      readsClient.fetchQuery({
        queryKey,
        queryFn: async ({signal}) => ({
          answer: await asking(queryKey, signal, subject),
        }),
      })
    while (isOfPlayer(queryKey)) {
      try {
        return (await when(queryKey, read)).answer
      } catch (failure) {
        // A screen that read the same has gone, and took the read along.
        const isCutOff = failure instanceof CancelledError
        if (!isCutOff && isOfPlayer(queryKey)) throw failure
      }
    }
    return undefined
  }

/** At once: after a press, or after a change that the player has made. */
export const readNow = readWith(readAnew)

/** After a live event: bursts are read once, and a busy subject every few seconds. */
export const readSoon = readWith(readGathered)
