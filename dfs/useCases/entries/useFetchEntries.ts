import {defaultEntryTypes, liveEntryStatuses} from '@dfs/entries/entryLists'
import type {EntryStatus} from '@dfs/enums/entries'
import {batch, store, useAppDispatch, useStoreSelector} from '@dfs/store'
import {selectEntries, selectUserId} from '@dfs/store/selectors'
import {setEntries, setEntry} from '@dfs/store/slices/entries'
import {triggerRefreshHistory} from '@dfs/store/slices/ui'
import {makeReadOrder} from '@platform/async/readOrder'
import includes from 'lodash/includes'
import keyBy from 'lodash/keyBy'
import map from 'lodash/map'
import omit from 'lodash/omit'
import {useAsyncCallback} from '../useAsyncCallback'
import {useClientBackendService} from '../useService'

type EntriesQuery = {
  statuses?: readonly EntryStatus[]
  userId?: string
  /** Hands the entries over instead of storing them: another player's, say. */
  returnEntries?: boolean
}

const beginRead = makeReadOrder()

/** What the store holds of the entries that such a read answers with. */
const storedEntries = (userId: string, statuses: readonly EntryStatus[]) =>
  selectEntries({statuses: [...statuses], userId})(store.getState()).filter(
    ({type}) => includes(defaultEntryTypes, type),
  )

export function useFetchEntries() {
  const clientBackendService = useClientBackendService()
  const dispatch = useAppDispatch()
  const ownId = useStoreSelector(selectUserId)

  const [fetchEntries, areLoading] = useAsyncCallback(
    async ({
      statuses = liveEntryStatuses,
      userId = ownId,
      returnEntries = false,
    }: EntriesQuery = {}) => {
      const {isOvertaken, land} = beginRead()
      const before = storedEntries(userId, statuses)
      const {entries} = await clientBackendService.getLiveEntries({
        userId,
        statuses,
        entryTypes: defaultEntryTypes,
      })
      if (returnEntries) return {entries, error: null}
      const newest = keyBy(
        entries.filter(({_id}) => land(_id)),
        '_id',
      )
      // Those that the answer lacks have ended, perhaps while nobody followed them.
      const ended = before.filter(({_id}) => !newest[_id] && !isOvertaken(_id))
      const kept = omit(store.getState().entries, map(ended, '_id'))
      batch(() => {
        const entriesMap = {...kept, ...newest}
        dispatch(setEntries({entriesMap, overwrite: true}))
        if (ended.length > 0) dispatch(triggerRefreshHistory())
      })
      return {error: null}
    },
    [clientBackendService, dispatch, ownId],
  )

  const [fetchEntry, isLoadingOne] = useAsyncCallback(
    async (ids: {entryId: string; contestId: string}) => {
      const {land} = beginRead()
      const {entry} = await clientBackendService.getEntryRest(ids)
      if (land(ids.entryId)) dispatch(setEntry({entry}))
      return {status: entry.status, error: null}
    },
    [clientBackendService, dispatch],
  )
  return {isLoading: areLoading || isLoadingOne, fetchEntries, fetchEntry}
}
