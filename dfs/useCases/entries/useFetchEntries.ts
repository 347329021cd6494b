import {defaultEntryTypes, liveEntryStatuses} from '@dfs/entries/entryLists'
import type {EntryStatus} from '@dfs/enums/entries'
import {store, useAppDispatch, useStoreSelector} from '@dfs/store'
import type {FantasyEntry} from '@dfs/store/records'
import {selectUserId} from '@dfs/store/selectors'
import {setEntries, setEntry} from '@dfs/store/slices/entries'
import {makeReadOrder} from '@platform/async/readOrder'
import keyBy from 'lodash/keyBy'
import {useCallback} from 'react'
import {useAsyncCallback} from '../useAsyncCallback'
import {useClientBackendService} from '../useService'

type EntriesQuery = {
  statuses?: readonly EntryStatus[]
  userId?: string
  /** Hands the entries over instead of storing them: another player's, say. */
  returnEntries?: boolean
  /** Forgets the stored entries that the answer doesn't hold. */
  overwrite?: boolean
}

const beginRead = makeReadOrder()

const isOfAnotherType = ({type}: FantasyEntry) =>
  !!type && !defaultEntryTypes.includes(type)

export function useFetchEntries() {
  const clientBackendService = useClientBackendService()
  const dispatch = useAppDispatch()
  const ownId = useStoreSelector(selectUserId)

  const [fetchEntries, areLoading] = useAsyncCallback(
    useCallback(
      async ({
        statuses = liveEntryStatuses,
        userId = ownId,
        returnEntries = false,
        overwrite = false,
      }: EntriesQuery = {}) => {
        const {isOvertaken, land} = beginRead()
        const {entries} = await clientBackendService.getLiveEntries({
          userId,
          statuses,
          entryTypes: defaultEntryTypes,
        })
        if (returnEntries) return {entries, error: null}
        const newest = entries.filter(({_id}) => land(_id))
        // Only what was asked for, and was there by then, can be found missing.
        const kept = overwrite
          ? Object.values(store.getState().entries).filter(
              entry => isOfAnotherType(entry) || isOvertaken(entry._id),
            )
          : []
        const entriesMap = keyBy([...kept, ...newest], '_id')
        dispatch(setEntries({entriesMap, overwrite}))
        return {error: null}
      },
      [clientBackendService, dispatch, ownId],
    ),
  )

  const [fetchEntry, isLoadingOne] = useAsyncCallback(
    useCallback(
      async (ids: {entryId: string; contestId: string}) => {
        const {land} = beginRead()
        const {entry} = await clientBackendService.getEntryRest(ids)
        if (land(ids.entryId)) dispatch(setEntry({entry}))
        return {status: entry.status, error: null}
      },
      [clientBackendService, dispatch],
    ),
  )
  return {isLoading: areLoading || isLoadingOne, fetchEntries, fetchEntry}
}
