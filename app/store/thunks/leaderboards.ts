import {isFilteredString} from '@app/domain/reading'
import {LeaderboardUtil} from '@app/domain/standings'
import {makeReadOrder} from '@platform/async/readOrder'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import {setGroupLeaderboard} from '../slices/leaderboards'
import type {GolfThunk} from '../store'

const beginRead = makeReadOrder()

export const fetchSeasonLongLeaderboard =
  ({groupId}: {groupId: string | undefined}): GolfThunk =>
  async dispatch => {
    if (!isFilteredString(groupId)) return
    const {land} = beginRead()
    const result = await answered(
      managers.get('groupManager').getSeasonLongLeaderboard({groupId}),
    )
    const leaderboard = LeaderboardUtil.formatLeaderboardQueryResult(result)
    if (leaderboard && land(groupId))
      dispatch(setGroupLeaderboard({groupId, leaderboard}))
  }
