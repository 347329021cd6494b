import {tellFailure} from '@dfs/admin/changeAndTell'
import {leagueUpdates} from '@dfs/admin/leagueUpdates'
import {RefreshOverrideScopes} from '@dfs/enums/sports'
import {useCallback, useState} from 'react'
import {useAsyncCallback} from '../useAsyncCallback'
import {useSportsbookService} from '../useService'

export function useGetRefreshTasks() {
  const sportsbookService = useSportsbookService()
  const [leagues, setLeagues] = useState(() => leagueUpdates([], []))

  const [fetchLeagues, loading] = useAsyncCallback(
    useCallback(async (): Promise<void> => {
      try {
        const {taskList} = await sportsbookService.getRefreshTasksList()
        const overrides = await sportsbookService.getMarketRefreshOverrides({
          scope: RefreshOverrideScopes.LEAGUE,
        })
        setLeagues(leagueUpdates(taskList, overrides))
      } catch (failure) {
        tellFailure(failure)
      }
    }, [sportsbookService]),
  )
  return {loading, ...leagues, fetchLeagues}
}
