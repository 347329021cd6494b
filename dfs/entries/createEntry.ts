import {EntryStatus} from '@dfs/enums/entries'
import {handleNetworkError} from '@dfs/errors/failures'
import {wasRefused} from '@dfs/errors/wasRefused'
import type {ContestService, CreatedEntry} from '@dfs/services/ContestService'
import type {ClientBackendService} from '@dfs/services/clientBackend/ClientBackendService'
import {getUserId, rememberPlayer} from '@dfs/services/signedInUser'
import {store} from '@dfs/store'
import {setEntry} from '@dfs/store/slices/entries'
import {sleep} from '@platform/async/timing'
import isEqual from 'lodash/isEqual'
import {liveEntryStatuses} from './entryLists'
import {pickedQuestions} from './pickedQuestions'

export type NewEntry = Parameters<ContestService['createContestEntry']>[0]

/**
 * The server books an entry before it answers. When the answer gets lost, the
 * player's entries tell whether it was placed; it is never sent again. Resolves to
 * nothing when that can't be found out either.
 */
export async function createEntry(
  services: {
    contestService: ContestService
    clientBackendService: ClientBackendService
  },
  entry: NewEntry,
  /** In milliseconds, before each look for a lost entry. */
  delays: readonly number[],
): Promise<CreatedEntry | undefined> {
  const userId = getUserId() ?? ''
  const isSamePlayer = rememberPlayer()
  const known = store.getState().entries
  const picked = Object.keys(entry.selections).sort()
  // The same picks may be entered again, and a look for that entry must not find this one.
  const remember = (placed: CreatedEntry): CreatedEntry => {
    const {pending} = EntryStatus
    if (isSamePlayer()) {
      store.dispatch(setEntry({entry: {...placed, status: pending}}))
    }
    return placed
  }
  const findPlaced = async () => {
    const {entries} = await services.clientBackendService.getLiveEntries({
      userId,
      statuses: [EntryStatus.pending, ...liveEntryStatuses],
    })
    return entries.find(
      found =>
        !known[found._id] &&
        found.contestId === entry.contestId &&
        isEqual(pickedQuestions(found).sort(), picked),
    )
  }
  try {
    const {createdEntry} =
      await services.contestService.createContestEntry(entry)
    if (!createdEntry._id) throw new TypeError('An entry without an id')
    return remember(createdEntry)
  } catch (failure) {
    if (wasRefused(failure)) throw failure
    let isMissing = false
    for (const delay of delays) {
      await sleep(delay)
      try {
        const placed = await findPlaced()
        if (placed) return remember(placed)
        isMissing = true
      } catch (unanswered) {
        handleNetworkError(unanswered)
        isMissing = false
      }
    }
    if (isMissing) throw failure
  }
}
