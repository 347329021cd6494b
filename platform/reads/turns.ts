import {start} from '@platform/async/start'
import {sleep} from '@platform/async/timing'
import {hashKey} from '@tanstack/react-query'
import {hideFailure, isPausing, showFailure} from './asking'
import {readsClient} from './client'
import {type PlayersKey, queryOf} from './subject'

type Read<Answer> = () => Promise<Answer>

/** In milliseconds. What comes within it is read once. */
const GATHER = 500
/** So that not every phone asks at the same moment. */
const SPREAD = 500
/** From one read of a busy subject to the next. */
const REST = 3000

const isAsking = (key: PlayersKey) =>
  queryOf(key)?.state.fetchStatus === 'fetching'
const isUnderWay = (key: PlayersKey) => isAsking(key) || isPausing(key)

async function waitWhile(
  isBusy: (key: PlayersKey) => boolean,
  key: PlayersKey,
): Promise<void> {
  while (isBusy(key)) {
    await new Promise<void>(resolve => {
      const stop = readsClient.getQueryCache().subscribe(() => {
        if (isBusy(key)) return
        stop()
        resolve()
      })
    })
  }
}

/**
 * A read that only waits for its next try gives way, and whoever waited for it gets the new
 * answer: that try would ask for what was wanted before, as for the last scoring.
 */
function begin<Answer>(key: PlayersKey, read: Read<Answer>): Promise<Answer> {
  if (isPausing(key)) start(() => queryOf(key)?.cancel({silent: true}))
  return read()
}

/** The page that tells of a failure stays meanwhile: nobody has asked for another try. */
function beginUnseen<Answer>(
  key: PlayersKey,
  read: Read<Answer>,
): Promise<Answer> {
  const error = queryOf(key)?.state.error
  const reading = begin(key, read)
  if (error) showFailure(key, error)
  return reading
}

/**
 * One read for all who ask for it while it waits: who asked last knows best what for and
 * begins it, and the others join.
 */
function inTurn(wait: (key: PlayersKey) => Promise<void>, beginRead = begin) {
  const waiting = new Map<string, (() => void)[]>()

  async function beginAfterWait(key: PlayersKey, id: string): Promise<void> {
    await wait(key)
    const all = waiting.get(id) ?? []
    waiting.delete(id)
    for (const beginOrJoin of all) beginOrJoin()
  }

  return <Answer>(key: PlayersKey, read: Read<Answer>): Promise<Answer> =>
    new Promise((resolve, reject) => {
      const id = hashKey(key)
      const others = waiting.get(id) ?? []
      const isFirst = others.length === 0
      const beginOrJoin = () => beginRead(key, read).then(resolve, reject)
      waiting.set(id, [beginOrJoin, ...others])
      if (isFirst) start(beginAfterWait(key, id))
    })
}

/** What is asked for while an answer is on its way doesn't void that: one more read follows. */
export const atOnce = inTurn(key => {
  if (isAsking(key)) hideFailure(key)
  return waitWhile(isAsking, key)
})

/** By subject, when it was read last; the device's clock may be set back. */
const readAt = new Map<string, number>()

/** For live events, which come in bursts and to all phones at once. */
export const gathered = inTurn(async key => {
  const id = hashKey(key)
  await sleep(GATHER + Math.random() * SPREAD)
  await sleep((readAt.get(id) ?? -REST) + REST - performance.now())
  await waitWhile(isUnderWay, key)
  readAt.set(id, performance.now())
  setTimeout(() => readAt.delete(id), REST)
}, beginUnseen)
