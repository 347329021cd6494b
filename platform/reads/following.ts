import {start} from '@platform/async/start'
import {sleep} from '@platform/async/timing'
import {hashKey, type QueryKey} from '@tanstack/react-query'
import {endPause, isPausing, queryOf} from './asking'
import {readsClient} from './client'

type Read<Answer> = () => Promise<Answer>

/** In milliseconds. What comes within it is read once. */
const GATHER = 500
/** So that not every phone asks at the same moment. */
const SPREAD = 500
/** From one read of a busy subject to the next. */
const REST = 3000

const isUnderWay = (key: QueryKey): boolean =>
  (queryOf(key)?.state.fetchStatus ?? 'idle') !== 'idle'

async function landed(key: QueryKey): Promise<void> {
  while (isUnderWay(key)) {
    await new Promise<void>(resolve => {
      const stop = readsClient.getQueryCache().subscribe(() => {
        if (isUnderWay(key)) return
        stop()
        resolve()
      })
    })
  }
}

/**
 * One read for all who ask for it while it waits: who asked last knows best what for and
 * begins it, and the others join.
 */
function joined(wait: (key: QueryKey) => Promise<void>) {
  const waiting = new Map<string, (() => void)[]>()

  async function beginAfterWait(key: QueryKey, id: string): Promise<void> {
    await wait(key)
    const all = waiting.get(id) ?? []
    waiting.delete(id)
    for (const begin of all) begin()
  }

  return <Answer>(key: QueryKey, read: Read<Answer>): Promise<Answer> =>
    new Promise((resolve, reject) => {
      const id = hashKey(key)
      const others = waiting.get(id) ?? []
      const isFirst = others.length === 0
      waiting.set(id, [() => read().then(resolve, reject), ...others])
      if (isFirst) start(beginAfterWait(key, id))
    })
}

/** What is asked for while an answer is on its way doesn't void that: one more read follows. */
const following = joined(landed)
/** The same for the next page of a list. */
export const readMore = joined(landed)

/** Now, or as soon as the answer on its way has landed. */
export function readAnew<Answer>(
  key: QueryKey,
  read: Read<Answer>,
): Promise<Answer> {
  // The next try still asks for what was wanted before, as for the last scoring.
  endPause(key)
  return following(key, read)
}

/** The same for who asks for what was asked before: the next try is as new as another read. */
export function readAgain<Answer>(
  key: QueryKey,
  read: Read<Answer>,
): Promise<Answer> {
  if (!isPausing(key)) return following(key, read)
  endPause(key)
  return read()
}

/** By subject, when it was read last. */
const readAt = new Map<string, number>()

const gathered = joined(async key => {
  const id = hashKey(key)
  await sleep(GATHER + Math.random() * SPREAD)
  await sleep((readAt.get(id) ?? 0) + REST - Date.now())
  await landed(key)
  readAt.set(id, Date.now())
  setTimeout(() => readAt.delete(id), REST)
})

/** For live events, which come in bursts and to all phones at once. */
export const readGathered = <Answer>(
  key: QueryKey,
  read: Read<Answer>,
): Promise<Answer> => gathered(key, read)
