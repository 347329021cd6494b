/*
 * Raises a flag in the store while a multi-line contest's screen is in sight, and reports dropped
 * picks for whichever contest is shown.
 */
import {tellDropsInView} from '@dfs/contests/tellDropsInView'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {useAppDispatch} from '@dfs/store'
import type {ContestView} from '@dfs/store/slices/pickEm'
import {setViewingPickEmLobby} from '@dfs/store/slices/ui'
import {useIsInSight} from '@platform/navigation'
import {useEffect} from 'react'

/** For a screen that shows picks: a player who looks at them is told when some have gone. */
export function usePicksInView({
  contestId,
  contestRenderType,
}: ContestView): void {
  const dispatch = useAppDispatch()
  const isInSight = useIsInSight()
  useEffect(() => {
    if (!isInSight) return
    const isPickEm = contestRenderType === ContestRenderTypes.multiLine
    const note = (viewingPickEmLobby: boolean) => {
      if (isPickEm) dispatch(setViewingPickEmLobby({viewingPickEmLobby}))
    }
    note(true)
    tellDropsInView({contestId, contestRenderType})
    // The cleanup lowers the flag when the screen goes out of sight, unmounts or changes its
    // contest; without it the flag would stay raised.
    return () => note(false)
  }, [dispatch, isInSight, contestId, contestRenderType])
}
