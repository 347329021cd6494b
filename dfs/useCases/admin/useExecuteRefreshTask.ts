/*
 * Sends a refresh for one league at a time and has the outcome told by changeAndTell. The inner
 * callback does the work and gives isLoading; the outer one guards it, so that a call by a player
 * or during a running refresh is dropped, not queued.
 */
import {changeAndTell} from '@dfs/admin/changeAndTell'
import {useCallback, useRef} from 'react'
import {useIsAdmin} from '../account/roles'
import {useAsyncCallback} from '../useAsyncCallback'
import {useContestService} from '../useService'

/** Has a league's sports data read anew. */
export function useExecuteRefreshTask() {
  const contestService = useContestService()
  const isAdmin = useIsAdmin()
  // A ref changes at once, while state would wait for a render: two taps in a row would both still
  // see false.
  const isRunning = useRef(false)

  const [refresh, isLoading] = useAsyncCallback(
    (task: {league: string; forceRefresh: boolean}) =>
      changeAndTell(
        () => contestService.executeRefreshTask(task),
        'profile.admin.refreshSuccess',
        {league: task.league},
      ),
    [contestService],
  )

  const executeRefreshTask = useCallback(
    async ({
      league,
      forceRefresh = false,
    }: {
      league: string
      forceRefresh?: boolean
    }): Promise<void> => {
      if (isRunning.current || !isAdmin) return
      isRunning.current = true
      await refresh({league, forceRefresh})
      isRunning.current = false
    },
    [isAdmin, refresh],
  )
  return {isLoading, executeRefreshTask}
}
