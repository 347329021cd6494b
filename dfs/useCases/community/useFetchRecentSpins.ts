import {batch, store} from '@dfs/store'
import {
  setRecentSpins,
  setRecentSpinsContest,
} from '@dfs/store/slices/community'
import {useCallback} from 'react'
import {useAsyncCallback} from '../useAsyncCallback'
import {useClientBackendService} from '../useService'

export function useFetchRecentSpins() {
  const clientBackendService = useClientBackendService()
  const [fetchRecentSpins, isLoading] = useAsyncCallback(
    useCallback(async () => {
      const {entries = [], contest} =
        await clientBackendService.getRecentSpins()
      batch(() => {
        store.dispatch(setRecentSpins({entries}))
        store.dispatch(setRecentSpinsContest({contest}))
      })
      return {error: null}
    }, [clientBackendService]),
  )
  return {isLoading, fetchRecentSpins}
}
