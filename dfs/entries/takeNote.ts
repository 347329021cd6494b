import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {batch, store} from '@dfs/store'
import {setHasPlayed} from '@dfs/store/slices/settings'
import {readBalance} from '@dfs/wallet/readBalance'
import {start} from '@platform/async/start'
import Decimal from 'decimal.js'
import {clearEnteredPicks} from './clearEnteredPicks'
import type {EntryNews} from './followEntry'
import {takeBackPendingAlert} from './pendingAlert'
import {readEntry} from './readEntries'
import {
  type EntryUnderWay,
  type SentEntry,
  sentEntries,
  whileBooking,
} from './sentEntries'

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

function tellHost(entryFee: Decimal): void {
  const {profile, wallet} = store.getState().user
  const currentBalance = wallet?.currentBalance ?? 0
  LibrarySetup.getInstance().onSubmitEntrySuccess({
    profile,
    currentBalance,
    entryFee,
  })
}

/** Resolves to what was sent for one caller alone in all windows. */
const noteAlone = (record: EntryUnderWay, {outcome, entry}: EntryNews) =>
  whileBooking(record.sent, async () => {
    const records = await sentEntries.list()
    const sent = records.find(({id}) => id === record.id)?.sent
    if (!sent) return
    if (outcome !== 'pending') {
      return (await sentEntries.close(record)) ? sent : undefined
    }
    const read = entry ? 'booked' : sent.isRefused && 'refused'
    if (!read) return sent
    if (read === sent.told) return
    return (await sentEntries.note(record, {told: read})) ? sent : undefined
  })

/** What says nothing new to who has read this. */
const KNOWN: {[Outcome in EntryNews['outcome']]?: SentEntry['told']} = {
  accepted: 'booked',
  gone: 'refused',
}

/**
 * Takes note of how far an entry is, and reads the money anew. Who gets the record back
 * tells the player; all others get nothing, as when the player knows already.
 */
export async function takeNote(
  record: EntryUnderWay,
  news: EntryNews,
  /** It isn't told as what a press has done. */
  {isLate = false} = {},
): Promise<SentEntry | undefined> {
  const sent = await noteAlone(record, news)
  if (!sent) return

  if (news.outcome === 'accepted') {
    start(() => tellHost(new Decimal(sent.entryFee)))
    const {contestId, booked = []} = sent
    for (const entryId of booked) {
      start(readEntry({contestId, entryId}))
      takeBackPendingAlert(entryId)
    }
  }
  if (news.entry && sent.told !== 'booked') welcome(sent, {isLate})
  start(readBalance())
  const isKnown = !!sent.told && sent.told === KNOWN[news.outcome]
  const isTwice = news.outcome === 'accepted' && news.isTwice
  return isKnown && !isTwice ? undefined : sent
}
