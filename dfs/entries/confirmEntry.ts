import {EntryStatus} from '@dfs/enums/entries'
import {handleNetworkError} from '@dfs/errors/failures'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import type {PendingEntry} from '@dfs/services/ContestService'
import {sleep} from '@platform/async/timing'

export const stillPending = () =>
  new NetworkingError({
    name: 'pending entry fallback',
    message: 'Entry is still pending.',
    errorCode: 'localErrors.entryStillPending',
  })

/**
 * Waits until the server has accepted a booked entry. A read that fails tells nothing
 * about the entry, so it counts as "not yet". Resolves to nothing when time is up.
 */
export async function confirmEntry(
  read: () => Promise<{entry: PendingEntry}>,
  /** In milliseconds, before each read. */
  delays: readonly number[],
): Promise<PendingEntry | undefined> {
  for (const delay of delays) {
    await sleep(delay)
    const entry = await read().then(answer => answer.entry, handleNetworkError)
    if (!entry || 'error' in entry) continue
    const {active, open, rejected} = EntryStatus
    if (entry.entryStatus === active || entry.entryStatus === open) return entry
    if (entry.entryStatus === rejected) {
      throw new NetworkingError({
        name: 'Entry Rejected Error',
        message: 'Submitted entry was rejected.',
        errorCode: 'localErrors.entryRejected',
      })
    }
  }
}
