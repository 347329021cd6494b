import {EntryStatus} from '@dfs/enums/entries'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {services} from '@dfs/services'
import type {CreatedEntry} from '@dfs/services/ContestService'
import {LONGEST_BOOKING} from '@dfs/services/longestBooking'
import {pollingPauses} from '@dfs/services/pollingPauses'
import {getUserId, rememberPlayer} from '@dfs/services/signedInUser'
import {store} from '@dfs/store'
import {setEntry} from '@dfs/store/slices/entries'
import {lookUp} from '@platform/async/lookUp'
import {clock} from '@platform/clock'
import {bookingsOf} from './bookings'
import {countEntry} from './countEntry'
import {
  defaultEntryTypes,
  defaultFinalEntryStatuses,
  liveEntryStatuses,
} from './entryLists'
import {type EntryUnderWay, sentEntries, whileBooking} from './sentEntries'

/** `success` tells the outcome to callers outside of the library. */
export type SubmitEntryResult =
  | {
      outcome: 'accepted'
      entry: CreatedEntry
      /** The request reached the server twice, and both entries are paid for. */
      isTwice?: boolean
      success: true
      error: null
    }
  | {
      outcome: 'pending'
      /** Missing while nobody knows whether the server has booked it. */
      entry?: CreatedEntry
      success: false
      error: Error
    }
  | {outcome: 'refused'; entry?: undefined; success?: undefined; error: Error}

/** What is known of an entry. "gone": the server never booked it, and won't any more. */
export type EntryNews =
  SubmitEntryResult | {outcome: 'gone'; entry?: undefined; error: Error}

const news = (outcome: 'refused' | 'gone', name: string, message: string) => ({
  outcome,
  error: new NetworkingError({
    name: 'Entry Rejected Error',
    message,
    errorCode: `localErrors.${name}`,
  }),
})

const stillPending = (entry?: CreatedEntry): SubmitEntryResult => ({
  outcome: 'pending',
  entry,
  success: false,
  error: new NetworkingError({
    name: 'pending entry fallback',
    message: 'Entry is still pending.',
    errorCode: `localErrors.${entry ? 'entryStillPending' : 'entryUnconfirmed'}`,
  }),
})

const {pending, rejected} = EntryStatus
const ACCEPTED: readonly EntryStatus[] = [
  ...liveEntryStatuses,
  ...defaultFinalEntryStatuses,
]
/** More than anybody has ended since one of them was lost. */
const MOST_ENDED = 100

/** The player's own on the server, among which one that was sent may be. */
export async function readBooked({withEnded = false} = {}) {
  const {clientBackendService} = services
  const userId = getUserId() ?? ''
  const statuses = [pending, rejected, ...liveEntryStatuses]
  const reads: Promise<{entries?: CreatedEntry[]}>[] = [
    clientBackendService.getLiveEntries({userId, statuses}),
  ]
  if (withEnded) {
    reads.push(
      clientBackendService.getEntryHistoryRest({
        userId,
        entryTypes: defaultEntryTypes,
        page: 1,
        count: MOST_ENDED,
      }),
    )
  }
  return (await Promise.all(reads)).flatMap(({entries = []}) => entries)
}

/** An entry belongs to one record: whoever else looks for its like passes it over. */
export async function claim(
  {id, sent}: EntryUnderWay,
  booked: readonly string[],
  first: CreatedEntry | undefined,
): Promise<void> {
  await sentEntries.note({id}, {booked})
  for (const other of await sentEntries.list()) {
    const others = [...other.sent.others, ...booked]
    if (other.id !== id) await sentEntries.note(other, {others})
  }
  if (first && !sent.booked) countEntry(first, sent)
}

/** What the server has made of it by now; nothing when it has ended meanwhile. */
const find = ({id, sent}: EntryUnderWay) =>
  whileBooking(sent, async () => {
    const records = await sentEntries.list()
    const record = records.find(other => other.id === id)
    if (!record) return
    const {isRefused, booked: known = []} = record.sent
    const isOld = clock.now() > record.sentAt + LONGEST_BOOKING
    const entries = await readBooked({withEnded: isOld})
    const booked = bookingsOf(record, records, entries)
    if (booked.length > known.length) {
      const first = entries.find(({_id}) => _id === booked[0])
      await claim(record, booked, first)
    }
    return {booked, isGone: isOld || !!isRefused}
  })

async function readDecision(contestId: string, entryId: string) {
  const ids = {contestId, entryId}
  const {entry} = await services.contestService.getPendingEntry(ids)
  return entry
}

/**
 * Looks for an entry and waits for the server's decision on it. Resolves to nothing when
 * nobody wants to know any more.
 */
export async function followEntry(
  record: EntryUnderWay,
  {
    answer,
    pauses,
    isWanted = () => true,
  }: {
    /** What the server has answered, if anything. */
    answer?: CreatedEntry
    /** In milliseconds, before each look. */
    pauses: readonly number[]
    isWanted?: () => boolean
  },
): Promise<EntryNews | undefined> {
  const {contestId} = record.sent
  const isSamePlayer = rememberPlayer()
  const isAwaited = () => isWanted() && isSamePlayer()
  let entry = answer
  // The lists have it from now on, even if the next read of them fails.
  const keep = (known: CreatedEntry, status: EntryStatus = pending) => {
    entry = known
    if (isSamePlayer()) store.dispatch(setEntry({entry: {...known, status}}))
  }
  if (answer) keep(answer, answer.status)

  async function look(): Promise<EntryNews | undefined> {
    const known = entry?._id
    const [found, early] = await Promise.all([
      find(record).catch(failure => {
        if (!known) throw failure
        return {booked: [known], isGone: false}
      }),
      known && readDecision(contestId, known),
    ])
    const booked = await Promise.all(
      (found?.booked ?? []).map(id =>
        early && id === known ? early : readDecision(contestId, id),
      ),
    )
    const paid = booked.filter(({entryStatus}) => entryStatus !== rejected)
    const [read = booked[0]] = paid
    if (!read) {
      const isGone = !found || found.isGone
      return isGone ? news('gone', 'entryNotPlaced', 'Not booked.') : undefined
    }
    const status = read.entryStatus
    if (status === rejected) {
      keep(read, status)
      return news('refused', 'entryRejected', 'Submitted entry was rejected.')
    }
    const isAccepted = ACCEPTED.includes(status)
    keep(read, isAccepted ? status : pending)
    if (isAccepted) {
      const isTwice = paid.length > 1
      const outcome = 'accepted'
      return {outcome, entry: read, isTwice, success: true, error: null}
    }
  }

  const watch = (looks: readonly number[]) =>
    lookUp({look, pauses: looks, isWanted: isAwaited})
  let looked = await watch(pauses)
  // The server decides on one that was found only now a moment later.
  if (typeof looked === 'string' && entry && !answer) {
    looked = await watch(pollingPauses(services.configService, 'entries'))
  }
  if (!isAwaited()) return
  return typeof looked === 'string' ? stillPending(entry) : looked.found
}
