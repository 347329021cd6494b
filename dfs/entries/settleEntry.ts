import {NetworkingError} from '@dfs/errors/NetworkingError'
import type {CreatedEntry} from '@dfs/services/ContestService'
import {getUserId} from '@dfs/services/signedInUser'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {batch, store} from '@dfs/store'
import {setHasPlayed} from '@dfs/store/slices/settings'
import {readBalance} from '@dfs/wallet/readBalance'
import {inTime} from '@platform/async/inTime'
import {start} from '@platform/async/start'
import {type Found, find, noteNews, type Told} from '@platform/ledger/settle'
import Decimal from 'decimal.js'
import {clearEnteredPicks} from './clearEnteredPicks'
import {lookForEntry} from './lookForEntry'
import {readEntry} from './readEntries'
import {type EntryUnderWay, type SentEntry, sentEntries} from './sentEntries'
import {tellTwice} from './tellEntry'

/** In milliseconds: what closes first is gone by then, or rests in a window that nobody sees. */
const LONGEST_TELLING = 3000

/** `success` tells it to callers outside of the library. */
export type SubmitEntryResult =
  | {is: 'done'; entry: CreatedEntry; success: true; error: null}
  | {is: 'pending'; entry: CreatedEntry; success: false; error: Error}
  | {is: 'unknown'; entry?: undefined; success: false; error: Error}
  | {is: 'undone'; entry?: undefined; success?: undefined; error: Error}

const stillPending = (name: 'entryStillPending' | 'entryUnconfirmed') =>
  new NetworkingError({
    name: 'pending entry fallback',
    message: 'Entry is still pending.',
    errorCode: `localErrors.${name}`,
  })

function resultOf(found: Found<CreatedEntry>): SubmitEntryResult {
  switch (found.is) {
    case 'done':
      return {is: 'done', entry: found.thing, success: true, error: null}
    case 'pending': {
      const error = stillPending('entryStillPending')
      return {is: 'pending', entry: found.thing, success: false, error}
    }
    case 'unknown': {
      const error = stillPending('entryUnconfirmed')
      return {is: 'unknown', success: false, error}
    }
    case 'undone':
      return {is: 'undone', error: found.error}
  }
}

function tellHost(entryFee: Decimal): void {
  const {profile, wallet} = store.getState().user
  const currentBalance = wallet?.currentBalance ?? 0
  LibrarySetup.getInstance().onSubmitEntrySuccess({
    profile,
    currentBalance,
    entryFee,
  })
}

/** What the app does once the player is to hear that an entry is booked. */
function welcome(
  {contestRenderType, ...sent}: SentEntry,
  {isLate}: {isLate: boolean},
): void {
  // Who sees the spin keeps the picks for the next one.
  const isSpun = contestRenderType === 'wheels' && !isLate
  batch(() => {
    store.dispatch(setHasPlayed())
    if (contestRenderType && !isSpun) {
      clearEnteredPicks({...sent, contestRenderType})
    }
  })
}

/**
 * The one way to find out how an entry stands and to tell it, for a press as for every later
 * look. Whoever calls it has the entry's turn. Resolves to nothing once the player has left.
 */
export async function settleEntry(
  record: EntryUnderWay,
  {
    isLate = false,
    tell,
    ...sought
  }: {
    /** In milliseconds, before each look. */
    pauses: readonly number[]
    /** What the server has answered, if anything. */
    answer?: CreatedEntry
    refusal?: Error
    /** Nobody waits for it: it is followed on in silence until it is decided. */
    isLate?: boolean
    tell: (result: SubmitEntryResult, told: Told | undefined) => unknown
  },
): Promise<Found<CreatedEntry> | undefined> {
  const {sent} = record
  const {contestId, told} = sent
  const found = await find({
    ...sought,
    look: () => lookForEntry(record),
    isWanted: () => getUserId() === record.userId,
  })
  if (!found) return
  const isDecided = found.is === 'done' || found.is === 'undone'
  if (isLate && !isDecided) return found

  const news = await noteNews(sentEntries, record, found)
  if (!news.length) return found
  if (found.is === 'done' && news.includes('done')) {
    start(() => tellHost(new Decimal(sent.entryFee)))
    start(readEntry({contestId, entryId: found.thing._id}))
  }
  const isBooked = found.is === 'done' || found.is === 'pending'
  const wasBooked = told === 'done' || told === 'pending'
  if (isBooked && !wasBooked) welcome(sent, {isLate})
  start(readBalance())
  for (const word of news) {
    if (word === 'twice') tellTwice(record)
    else {
      const telling = Promise.resolve(tell(resultOf(found), told))
      await inTime(telling, LONGEST_TELLING, undefined)
    }
  }
  return found
}
