/*
 * Asks the client backend for the recent spins and their contest and puts both in the store;
 * callers get the fetch and a loading flag.
 */
import {batch, store} from '@dfs/store'
import {
  setRecentSpins,
  setRecentSpinsContest,
} from '@dfs/store/slices/community'
import {useAsyncCallback} from '../useAsyncCallback'
import {useClientBackendService} from '../useService'

export function useFetchRecentSpins() {
  const clientBackendService = useClientBackendService()
  const [fetchRecentSpins, isLoading] = useAsyncCallback(async () => {
    const {entries = [], contest} = await clientBackendService.getRecentSpins()
    // One batch, so that the entries don't show beside an older contest.
    batch(() => {
      store.dispatch(setRecentSpins({entries}))
      store.dispatch(setRecentSpinsContest({contest}))
    })
    return {error: null}
  }, [clientBackendService])
  return {isLoading, fetchRecentSpins}
}
