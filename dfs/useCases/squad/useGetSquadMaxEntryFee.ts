/*
 * Asks for the highest entry fee for the picked squad by handing its picks and the squad's own
 * prize and contest types to the shared hook, with the limit from the contest's active statistic
 * as the fallback.
 */
import {useGetMaxEntryFee} from '@dfs/contests/useGetMaxEntryFee'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {SquadPrizeTypes} from '@dfs/enums/entries'
import {useSquadPicks} from '@dfs/squad/useSquadPicks'
import {useSelected} from '@dfs/store'
import {selectSquadActiveStatisticProperties} from '@dfs/store/selectors'

export function useGetSquadMaxEntryFee({contestId}: {contestId: string}) {
  const selections = useSquadPicks(contestId)
  const {maxEntryFee} = useSelected(selectSquadActiveStatisticProperties, {
    contestId,
  })
  return useGetMaxEntryFee({
    contestId,
    selections,
    prizeType: SquadPrizeTypes.default,
    fallbackMaxEntryFee: maxEntryFee,
    contestRenderType: ContestRenderTypes.squad,
  })
}
