/*
 * Gathers the stored picks and prize type of one contest and hands them, with the quote the caller
 * passes in, to useGetMaxEntryFee, whose result it returns as it is.
 */
import {formatSelections} from '@dfs/contests/submission'
import {useGetMaxEntryFee} from '@dfs/contests/useGetMaxEntryFee'
import {ContestRenderTypes} from '@dfs/enums/contests'
import type {PrizesPerGroup} from '@dfs/services/ContestService'
import {useSelected} from '@dfs/store'
import {
  selectMultiLinePrizeProperties,
  selectPickEmSelections,
} from '@dfs/store/selectors'

export function useGetMultiLineMaxEntryFee({
  contestId,
  prizesPerGroup,
  contestRenderType = ContestRenderTypes.multiLine,
}: {
  contestId: string
  /** What the picks were quoted, unchanged. */
  prizesPerGroup?: PrizesPerGroup
  contestRenderType?: ContestRenderTypes
}) {
  const contest = {contestId, contestRenderType}
  const picks = useSelected(selectPickEmSelections, contest)
  const {prizeType} = useSelected(selectMultiLinePrizeProperties, contest)
  // Without stored picks the selections stay undefined instead of being formatted, and 0 is handed
  // over as the fallback fee.
  return useGetMaxEntryFee({
    ...contest,
    selections: picks && formatSelections(picks),
    prizeType,
    prizesPerGroup,
    fallbackMaxEntryFee: 0,
  })
}
