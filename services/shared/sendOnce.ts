import {inTime} from '@platform/async/inTime'
import {type Findable, lookUp} from '@platform/async/lookUp'
import {clock} from '@platform/clock'
import {digest} from '@platform/digest'
import {wasRefused} from '@platform/http/refusals'
import {ledger} from '@platform/ledger'
import {session} from '@platform/session'
import {offlineError} from './offlineError'
import type {ContestSchedule} from './records'
import type {GolfServiceResult, ServiceError} from './results'

/** In milliseconds, before each look. */
const PAUSES = [500, 1500, 3000]

/** In milliseconds, for the same work that is still on its way. */
const LONGEST_WAIT = 15_000

/**
 * In milliseconds. By then the app's lists have shown what came of it, and whoever asks for
 * the same wants another one.
 */
const LONGEST_DOUBT = 10 * 60_000

export type Sent<Thing> =
  | {state: 'done'; result: Thing; error?: undefined}
  /** "missing": it isn't there yet, though a slow server may still do it. */
  | {state: 'refused' | 'missing' | 'unknown'; error: ServiceError}

/** What makes each kind of work what it is: by all of it the same work is known again. */
type Kinds = {
  wager: {
    choiceId: string
    amountRisked: number
    /** Nothing for one in the leagues. */
    royaleId: string | undefined
  }
  'place in a royale': {groupId: string}
  'new league': {
    groupName: string
    groupSize: number
    contestIds: ContestSchedule | undefined
  }
  'place in a league': {code?: string; inviteId?: string}
  invite: {groupId: string}
  'first season': {leagueId: string}
  'next season': {leagueId: string}
}

export type What = {
  [Kind in keyof Kinds]: readonly [Kind, Kinds[Kind]]
}[keyof Kinds]

type Work<Body extends object, Thing, Known> = {
  what: What
  /** What was there before it was first sent. It has to survive JSON. */
  known?: Known
  send: () => Promise<GolfServiceResult<Body>>
  /** What the answer brings; nothing when it lacks that. */
  resultIn: (answer: Partial<Body>) => Thing | undefined
  /** For the work of a lost answer; resolves to nothing while the server doesn't show it. */
  look: (known: Known) => Promise<Thing | undefined>
  /** The code of the refusal to do it a second time. */
  alreadyDone?: string
  /** More follows before the player is told, and then `endWork`. */
  goesOn?: boolean
}

/** It outlives a log-out, and a league's code may be a password that was pasted by mistake. */
const sentWork = ledger.book<{print: string; known?: unknown}>('golf')

const printOf = (what: What) => digest(JSON.stringify(what))

async function openWork(what: What) {
  const all = await sentWork.list()
  const isOld = ({sentAt}: {sentAt: number}) =>
    clock.now() - sentAt > LONGEST_DOUBT
  for (const entry of all.filter(isOld)) await sentWork.close(entry)
  const print = await printOf(what)
  return all.find(entry => entry.sent.print === print && !isOld(entry))
}

/**
 * The player knows what came of it: the next one of the same kind is another one. Resolves to
 * whether nobody has ended it before.
 */
export async function endWork(what: What): Promise<boolean> {
  const entry = await openWork(what)
  return !!entry && sentWork.close(entry)
}

/**
 * For what must not be done twice. Without a clear answer the server may have done it all
 * the same: then it is looked for, also before the player's next attempt at it. An attempt
 * that is still on its way is waited for. Resolves to nothing once the player has left.
 */
export async function sendOnce<
  Body extends object,
  Thing extends Findable,
  Known = undefined,
>({
  what,
  send,
  resultIn,
  look,
  alreadyDone,
  goesOn = false,
  ...work
}: Work<Body, Thing, Known>): Promise<Sent<Thing> | undefined> {
  const isSamePlayer = session.rememberPlayer()
  let known = work.known as Known

  async function find(
    pauses: readonly number[],
    error: ServiceError,
  ): Promise<Sent<Thing>> {
    const looked = await lookUp({
      look: () => look(known),
      pauses,
      isWanted: isSamePlayer,
    })
    return typeof looked === 'string'
      ? {state: looked, error}
      : {state: 'done', result: looked.found}
  }

  async function attempt(): Promise<Sent<Thing> | undefined> {
    if (!isSamePlayer()) return
    const answer = await Promise.resolve()
      .then(send)
      .catch(() => undefined)
    const error = answer?.error ?? {}
    const result = answer && !answer.error ? resultIn(answer) : undefined
    if (result !== undefined) return {state: 'done', result}
    const isDone = !!alreadyDone && error.errorCode === alreadyDone
    const isUnclear = isDone || !wasRefused(error)
    return isUnclear ? find(PAUSES, error) : {state: 'refused', error}
  }

  const offline = await offlineError()
  if (offline) return {state: 'refused', error: offline}
  const earlier = await openWork(what)
  if (earlier) {
    known = earlier.sent.known as Known
    const ending = sentWork.alone(earlier.id, async () => true)
    const hasEnded = await inTime(ending, LONGEST_WAIT, false)
    const found = await find([0], {})
    if (!isSamePlayer()) return
    if (found.state === 'done') {
      if (!goesOn) await sentWork.close(earlier)
      return found
    }
    if (!hasEnded || found.state === 'unknown') {
      return {state: 'unknown', error: {}}
    }
    await sentWork.close(earlier)
  }
  const print = await printOf(what)
  const entry = isSamePlayer() && (await sentWork.open({print, known}))
  if (!entry) return
  const sent = await sentWork.alone(entry.id, attempt)
  if (!sent || !isSamePlayer()) return
  const isOver = sent.state === 'done' ? !goesOn : sent.state === 'refused'
  if (isOver) await sentWork.close(entry)
  return sent
}
