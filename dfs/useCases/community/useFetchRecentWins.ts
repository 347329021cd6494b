/*
 * Asks the client backend for the recent wins and puts them in the store, as an empty list if the
 * answer has no entries.
 */
import {store} from '@dfs/store'
import {setRecentWins} from '@dfs/store/slices/community'
import {useAsyncCallback} from '../useAsyncCallback'
import {useClientBackendService} from '../useService'

export function useFetchRecentWins() {
  const clientBackendService = useClientBackendService()
  const [fetchRecentWins, isLoading] = useAsyncCallback(async () => {
    const {entries = []} = await clientBackendService.getRecentWins()
    store.dispatch(setRecentWins({entries}))
    return {error: null}
  }, [clientBackendService])
  return {isLoading, fetchRecentWins}
}
