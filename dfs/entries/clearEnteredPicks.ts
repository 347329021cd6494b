import {ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'
import {batch, store} from '@dfs/store'
import {clearPicks} from '@dfs/store/slices/pickEm'
import {setHasPlayed} from '@dfs/store/slices/settings'
import {clearSelections} from '@dfs/store/slices/squad'

/** After an entry was placed. The wheel keeps its picks for the next spin. */
export function clearEnteredPicks({
  contestId,
  contestType,
  contestRenderType,
}: {
  contestId: string
  contestType: ContestTypes
  contestRenderType: ContestRenderTypes
}): void {
  const isWheel = contestRenderType === ContestRenderTypes.wheels
  batch(() => {
    if (contestType === ContestTypes.multiLine && !isWheel) {
      const preserveCurrentTab = true
      store.dispatch(
        clearPicks({contestId, contestRenderType, preserveCurrentTab}),
      )
    }
    if (contestType === ContestTypes.squad) {
      store.dispatch(clearSelections({contestId}))
    }
    store.dispatch(setHasPlayed())
  })
}
