/*
 * Reads entries on request, either a list by status or a single one. By default the list goes
 * through readEntries and the caller learns only that it is done; with returnEntries the service
 * is asked directly and the entries are in the result. Both calls share one isLoading.
 */
import {defaultEntryTypes, liveEntryStatuses} from '@dfs/entries/entryLists'
import {readEntries, readEntry} from '@dfs/entries/readEntries'
import type {EntryStatus} from '@dfs/enums/entries'
import {useStoreSelector} from '@dfs/store'
import {selectUserId} from '@dfs/store/selectors'
import {useAsyncCallback} from '../useAsyncCallback'
import {useClientBackendService} from '../useService'

type EntriesQuery = {
  statuses?: readonly EntryStatus[]
  userId?: string
  /** Hands the entries over instead of storing them: another player's, say. */
  returnEntries?: boolean
}

export function useFetchEntries() {
  const clientBackendService = useClientBackendService()
  const ownId = useStoreSelector(selectUserId)

  // The defaults also cover a call without an argument: the signed-in player's entries in
  // liveEntryStatuses.
  const [fetchEntries, areLoading] = useAsyncCallback(
    async ({
      statuses = liveEntryStatuses,
      userId = ownId,
      returnEntries = false,
    }: EntriesQuery = {}) => {
      if (!returnEntries) {
        await readEntries({userId, statuses: [...statuses]})
        return {error: null}
      }
      const {entries} = await clientBackendService.getLiveEntries({
        userId,
        statuses,
        entryTypes: defaultEntryTypes,
      })
      return {entries, error: null}
    },
    [clientBackendService, ownId],
  )

  const [fetchEntry, isLoadingOne] = useAsyncCallback(
    async (ids: {entryId: string; contestId: string}) => {
      const entry = await readEntry(ids)
      // Without a matching entry the status is undefined, while error is still null.
      return {status: entry?.status, error: null}
    },
    [],
  )
  return {isLoading: areLoading || isLoadingOne, fetchEntries, fetchEntry}
}
