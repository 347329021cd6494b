import {EntryStatus} from '@dfs/enums/entries'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {services} from '@dfs/services'
import type {CreatedEntry, PendingEntry} from '@dfs/services/ContestService'
import {LONGEST_BOOKING} from '@dfs/services/longestBooking'
import {getUserId} from '@dfs/services/signedInUser'
import {store} from '@dfs/store'
import {setEntry} from '@dfs/store/slices/entries'
import {within} from '@platform/async/within'
import {clock} from '@platform/clock'
import {claim} from '@platform/ledger/claims'
import type {Standing} from '@platform/ledger/settle'
import {bookingsOf} from './bookings'
import {countEntry} from './countEntry'
import {
  defaultEntryTypes,
  defaultFinalEntryStatuses,
  liveEntryStatuses,
} from './entryLists'
import {type EntryUnderWay, sentEntries} from './sentEntries'

const {pending, rejected} = EntryStatus
const ACCEPTED: readonly EntryStatus[] = [
  ...liveEntryStatuses,
  ...defaultFinalEntryStatuses,
]
/** More than anybody has ended since one of them was lost. */
const MOST_ENDED = 100
/**
 * In milliseconds, less than any look may take: what comes after its turn may be what another
 * press has just placed.
 */
const LONGEST_READ = 4000

const errorOf = (code: string, message: string) =>
  new NetworkingError({
    name: 'Entry Rejected Error',
    message,
    errorCode: `localErrors.${code}`,
  })
const REJECTED = errorOf('entryRejected', 'Submitted entry was rejected.')
/** The server never booked it, and won't any more. */
export const NEVER_BOOKED = errorOf('entryNotPlaced', 'Not booked.')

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

/** The lists have it from now on, even if the next read of them fails. */
export const keepEntry = (entry: CreatedEntry, status = entry.status) =>
  store.dispatch(setEntry({entry: {...entry, status}}))

const isAccepted = ({entryStatus}: PendingEntry) =>
  ACCEPTED.includes(entryStatus)
const isRejected = ({entryStatus}: PendingEntry) => entryStatus === rejected

/** The server has made that of what was sent. */
export async function claimEntries(
  record: EntryUnderWay,
  booked: readonly string[],
  first: CreatedEntry | undefined,
): Promise<void> {
  await claim(sentEntries, record, booked)
  if (first && !record.sent.booked) countEntry(first, record.sent)
}

/** What the server has made of it. */
async function readBookings(
  record: EntryUnderWay,
  records: readonly EntryUnderWay[],
  isOld: boolean,
): Promise<readonly string[]> {
  const entries = await within(LONGEST_READ, readBooked({withEnded: isOld}))
  const booked = bookingsOf(record, records, entries)
  if (booked.length > (record.sent.booked?.length ?? 0)) {
    const first = entries.find(({_id}) => _id === booked[0])
    await claimEntries(record, booked, first)
  }
  return booked
}

async function readDecision(contestId: string, entryId: string) {
  const ids = {contestId, entryId}
  const {entry} = await services.contestService.getPendingEntry(ids)
  return entry
}

/** What has become of it by now. Rejects when the server doesn't tell. */
export async function lookForEntry({
  id,
}: {
  id: string
}): Promise<Standing<CreatedEntry>> {
  const records = await sentEntries.list()
  const record = records.find(other => other.id === id)
  if (!record) return {is: 'unknown'}
  const {contestId, isRefused, booked: known = []} = record.sent
  const isOld = clock.now() > record.sentAt + LONGEST_BOOKING

  const decide = (ids: readonly string[]) =>
    Promise.all(ids.map(entryId => readDecision(contestId, entryId)))
  const [found, early] = await Promise.all([
    readBookings(record, records, isOld).catch(failure => {
      // One that is known can be asked for all the same, and only its twin can't.
      if (!known.length) throw failure
      return undefined
    }),
    decide(known),
  ])
  const late = (found ?? []).filter(entryId => !known.includes(entryId))
  const booked = [...early, ...(await decide(late))]
  if (getUserId() !== record.userId) return {is: 'unknown'}

  for (const entry of booked) {
    const isDecided = isAccepted(entry) || isRejected(entry)
    keepEntry(entry, isDecided ? entry.entryStatus : pending)
  }

  const paid = booked.filter(entry => !isRejected(entry))
  const [entry] = paid
  if (!entry) {
    if (booked.length) return {is: 'undone', error: REJECTED}
    const isGone = isOld || isRefused
    return isGone ? {is: 'undone', error: NEVER_BOOKED} : {is: 'unknown'}
  }
  return isAccepted(entry)
    ? {is: 'done', thing: entry, isTwice: found && paid.length > 1}
    : {is: 'pending', thing: entry}
}
