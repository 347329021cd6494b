import {ContestRenderTypes} from '@dfs/enums/contests'
import {useAppDispatch} from '@dfs/store'
import {setViewingPickEmLobby} from '@dfs/store/slices/ui'
import {useIsInSight} from '@platform/navigation'
import {useEffect} from 'react'

/** Only a player who looks at their picks is told that one has gone. */
export function useViewingFlag(contestRenderType: ContestRenderTypes): void {
  const dispatch = useAppDispatch()
  const isInSight = useIsInSight()
  useEffect(() => {
    if (!isInSight || contestRenderType !== ContestRenderTypes.multiLine) return
    const tell = (viewingPickEmLobby: boolean) =>
      dispatch(setViewingPickEmLobby({viewingPickEmLobby}))
    tell(true)
    return () => void tell(false)
  }, [dispatch, isInSight, contestRenderType])
}
