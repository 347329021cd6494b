import {formatSelections} from '@dfs/contests/submission'
import {useGetMaxEntryFee} from '@dfs/contests/useGetMaxEntryFee'
import {ContestRenderTypes} from '@dfs/enums/contests'
import type {PrizesPerGroup} from '@dfs/services/ContestService'
import {useSelected} from '@dfs/store'
import {
  selectMultiLinePrizeProperties,
  selectPickEmSelections,
} from '@dfs/store/selectors'
import {useMemo} from 'react'

export function useGetMultiLineMaxEntryFee({
  contestId,
  prizesPerGroup,
  contestRenderType = ContestRenderTypes.multiLine,
  disableAutoLoad = true,
}: {
  contestId: string
  /** What the picks were quoted, unchanged. */
  prizesPerGroup?: PrizesPerGroup
  contestRenderType?: ContestRenderTypes
  disableAutoLoad?: boolean
}) {
  const contest = {contestId, contestRenderType}
  const picks = useSelected(selectPickEmSelections, contest)
  const {prizeType} = useSelected(selectMultiLinePrizeProperties, contest)
  const selections = useMemo(() => picks && formatSelections(picks), [picks])
  return useGetMaxEntryFee({
    ...contest,
    selections,
    prizeType,
    prizesPerGroup,
    fallbackMaxEntryFee: 0,
    disableAutoLoad,
  })
}
