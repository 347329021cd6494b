import {untilRefresh} from '@dfs/community/untilRefresh'
import {store, useStoreSelector} from '@dfs/store'
import {selectLastUpdatedCommunity} from '@dfs/store/selectors'
import {setLastUpdated} from '@dfs/store/slices/community'
import {start} from '@platform/async/start'
import {useCallback, useEffect} from 'react'
import {useConfigService} from '../useService'
import {useFetchRecentSpins} from './useFetchRecentSpins'
import {useFetchRecentWins} from './useFetchRecentWins'

const QUARTER_HOUR = 15 * 60 * 1000

/** Keeps what others have won fresh while its screen is there. */
export function useFetchCommunity() {
  const configService = useConfigService()
  const {fetchRecentWins, isLoading: areWinsLoading} = useFetchRecentWins()
  const {fetchRecentSpins, isLoading: areSpinsLoading} = useFetchRecentSpins()
  const lastUpdated = useStoreSelector(selectLastUpdatedCommunity)
  const interval = configService.getValue(
    'defaults.settings.polling.community',
    QUARTER_HOUR,
  )

  const fetchCommunity = useCallback(async (): Promise<void> => {
    await Promise.all([fetchRecentWins(), fetchRecentSpins()])
    // Also after a failure, which is tried again with the next refresh.
    store.dispatch(setLastUpdated())
  }, [fetchRecentWins, fetchRecentSpins])

  useEffect(() => {
    const refresh = () => start(fetchCommunity())
    const rest = untilRefresh(lastUpdated, interval)
    if (rest === 0) return refresh()
    const timer = setTimeout(refresh, rest)
    return () => clearTimeout(timer)
  }, [lastUpdated, interval, fetchCommunity])

  return {
    fetchCommunity,
    finishedInitialLoading: !!lastUpdated,
    isLoading: areWinsLoading || areSpinsLoading,
  }
}
