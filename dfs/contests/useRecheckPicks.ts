import type {ContestView} from '@dfs/store/slices/pickEm'
import {useGetMultiLineMultipliers} from '@dfs/useCases/contests/useGetMultiLineMultipliers'
import {useValidatePickEmSelections} from '@dfs/useCases/contests/useValidatePickEmSelections'
import {start} from '@platform/async/start'

/** For picks that the server refused: those that can't be played go, the others are quoted anew. */
export function useRecheckPicks(contest: ContestView) {
  const {validateSelections, loading} = useValidatePickEmSelections(contest)
  const {getMultiLinePaytables} = useGetMultiLineMultipliers({
    ...contest,
    isSecondary: true,
  })
  /** Resolves to how many went. */
  const recheckPicks = async () => {
    const dropped = await validateSelections()
    start(getMultiLinePaytables())
    return dropped
  }
  return {recheckPicks, isRechecking: loading}
}
