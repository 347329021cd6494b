/*
 * Reads the refresh tasks and the league overrides, and sorts them into active and disabled
 * leagues kept in state. Both lists are empty until fetchLeagues has succeeded once.
 */
import {tellFailure} from '@dfs/admin/changeAndTell'
import {RefreshOverrideScopes} from '@dfs/enums/sports'
import type {RefreshOverride} from '@dfs/services/SportsbookService'
import {useState} from 'react'
import {useAsyncCallback} from '../useAsyncCallback'
import {useSportsbookService} from '../useService'

/** The leagues whose sportsbook updates run, and the overrides that stop others. */
function leagueUpdates(
  tasks: readonly {league: string}[],
  overrides: readonly RefreshOverride[],
) {
  // With tasks for nba, nba and nfl and an override for nfl, the sets leave nba once as active,
  // and the nfl override is listed as disabled. An override counts even if its league has no task.
  const stopped = new Set(overrides.map(({league}) => league))
  const leagues = new Set(tasks.map(({league}) => league))
  return {
    activeLeagues: [...leagues].filter(league => !stopped.has(league)),
    disabledLeagues: [...overrides],
  }
}

export function useGetRefreshTasks() {
  const sportsbookService = useSportsbookService()
  const [leagues, setLeagues] = useState(() => leagueUpdates([], []))

  const [fetchLeagues, loading] = useAsyncCallback(async (): Promise<void> => {
    try {
      const {taskList} = await sportsbookService.getRefreshTasksList()
      const overrides = await sportsbookService.getMarketRefreshOverrides({
        scope: RefreshOverrideScopes.LEAGUE,
      })
      // Set only when both reads have succeeded; a failure of either is told and leaves the
      // earlier lists in place.
      setLeagues(leagueUpdates(taskList, overrides))
    } catch (failure) {
      tellFailure(failure)
    }
  }, [sportsbookService])
  return {loading, ...leagues, fetchLeagues}
}
