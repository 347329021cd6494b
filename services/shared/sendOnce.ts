import {lookUp} from '@platform/async/lookUp'
import {session} from '@platform/session'
import {mayBeDone} from './mayBeDone'
import type {GolfServiceResult, ServiceError} from './results'

/** In milliseconds, before each look. */
const PAUSES = [500, 1500, 3000]

export type Sent<Thing> =
  | {state: 'done'; result: Thing; error?: undefined}
  /** "missing": it isn't there yet, though a slow server may still do it. */
  | {state: 'refused' | 'missing' | 'unknown'; error: ServiceError}

type Work<Body extends object, Thing> = {
  /** Names it with all that makes it what it is, so that the same work is known again. */
  what: string
  send: () => Promise<GolfServiceResult<Body>>
  /** What the answer brings; nothing when it lacks that. */
  resultIn: (answer: Partial<Body>) => Thing | undefined
  /** For the work of a lost answer; resolves to nothing while the server doesn't show it. */
  look: () => Promise<Thing | undefined>
  /** The code of the refusal to do it a second time. */
  alreadyDone?: string
}

/**
 * What became of these, nobody knows. Each is kept with its first look, which alone knows
 * what was there before.
 */
const open = new Map<string, () => Promise<unknown>>()

async function attempt<Body extends object, Thing>(
  {send, resultIn, look, alreadyDone}: Work<Body, Thing>,
  isRepeat: boolean,
  isWanted: () => boolean,
): Promise<Sent<Thing>> {
  const find = async (
    pauses: readonly number[],
    error: ServiceError,
  ): Promise<Sent<Thing>> => {
    const looked = await lookUp({look, pauses, isWanted})
    return typeof looked === 'string'
      ? {state: looked, error}
      : {state: 'done', result: looked.found}
  }
  if (isRepeat) {
    const earlier = await find([0], {})
    if (earlier.state !== 'missing') return earlier
  }
  const answer = await Promise.resolve()
    .then(send)
    .catch(() => undefined)
  const error = answer?.error ?? {}
  const result = answer && !answer.error ? resultIn(answer) : undefined
  if (result !== undefined) return {state: 'done', result}
  const isUnclear = mayBeDone(error) || error.errorCode === alreadyDone
  return isUnclear ? find(PAUSES, error) : {state: 'refused', error}
}

/**
 * For what must not be done twice. Without a clear answer the server may have done it all
 * the same: then it is looked for, also before the player's next attempt at it. Resolves to
 * nothing once the player has left.
 */
export async function sendOnce<Body extends object, Thing>(
  work: Work<Body, Thing>,
): Promise<Sent<Thing> | undefined> {
  const isSamePlayer = session.rememberPlayer()
  const key = `${session.now()?.userId} ${work.what}`
  const firstLook = open.get(key) as typeof work.look | undefined
  const look = firstLook ?? work.look
  const sent = await attempt({...work, look}, !!firstLook, isSamePlayer)
  if (!isSamePlayer()) return
  if (sent.state === 'done' || sent.state === 'refused') open.delete(key)
  else open.set(key, look)
  return sent
}
