import {EntryStatus} from '@dfs/enums/entries'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import type {ContestService, CreatedEntry} from '@dfs/services/ContestService'
import {rememberPlayer} from '@dfs/services/signedInUser'
import {store} from '@dfs/store'
import {setEntry} from '@dfs/store/slices/entries'
import {lookUp} from '@platform/async/lookUp'

/** `success` tells the outcome to callers outside of the library. */
export type SubmitEntryResult =
  | {outcome: 'accepted'; entry: CreatedEntry; success: true; error: null}
  | {
      outcome: 'pending'
      /** Missing while nobody knows whether the server has booked it. */
      entry?: CreatedEntry
      success: false
      error: Error
    }
  | {outcome: 'refused'; entry?: undefined; success?: undefined; error: Error}

export const stillPending = (entry?: CreatedEntry): SubmitEntryResult => ({
  outcome: 'pending',
  entry,
  success: false,
  error: new NetworkingError({
    name: 'pending entry fallback',
    message: 'Entry is still pending.',
    errorCode: `localErrors.${entry ? 'entryStillPending' : 'entryUnconfirmed'}`,
  }),
})

const {pending, active, open, rejected} = EntryStatus
const DECIDED: readonly EntryStatus[] = [active, open, rejected]

/** Waits until the server has accepted or rejected what it has booked. */
export async function confirmEntry(
  contestService: ContestService,
  created: CreatedEntry,
  contestId: string,
  /** In milliseconds, before each read. */
  pauses: readonly number[],
): Promise<SubmitEntryResult> {
  const isSamePlayer = rememberPlayer()
  const keep = (entry: CreatedEntry, status: EntryStatus) => {
    if (isSamePlayer()) store.dispatch(setEntry({entry: {...entry, status}}))
  }
  keep(created, created.status ?? pending)
  const decided = await lookUp({
    look: async () => {
      const ids = {contestId, entryId: created._id}
      const {entry} = await contestService.getPendingEntry(ids)
      return DECIDED.includes(entry.entryStatus) ? entry : undefined
    },
    pauses,
    isWanted: isSamePlayer,
  })
  if (typeof decided === 'string') return stillPending(created)

  const {found: entry} = decided
  // The lists have it from now on, even if the next read of them fails.
  keep(entry, entry.entryStatus)
  if (entry.entryStatus === rejected) {
    throw new NetworkingError({
      name: 'Entry Rejected Error',
      message: 'Submitted entry was rejected.',
      errorCode: 'localErrors.entryRejected',
    })
  }
  return {outcome: 'accepted', entry, success: true, error: null}
}
