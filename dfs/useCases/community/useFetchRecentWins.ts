import {store} from '@dfs/store'
import {setRecentWins} from '@dfs/store/slices/community'
import {useCallback} from 'react'
import {useAsyncCallback} from '../useAsyncCallback'
import {useClientBackendService} from '../useService'

export function useFetchRecentWins() {
  const clientBackendService = useClientBackendService()
  const [fetchRecentWins, isLoading] = useAsyncCallback(
    useCallback(async () => {
      const {entries = []} = await clientBackendService.getRecentWins()
      store.dispatch(setRecentWins({entries}))
      return {error: null}
    }, [clientBackendService]),
  )
  return {isLoading, fetchRecentWins}
}
