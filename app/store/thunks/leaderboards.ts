import {isFilteredString} from '@app/domain/reading'
import {LeaderboardUtil} from '@app/domain/standings'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import {setGroupLeaderboard} from '../slices/leaderboards'
import type {GolfThunk} from '../store'

export const fetchSeasonLongLeaderboard =
  ({groupId}: {groupId: string | undefined}): GolfThunk =>
  async dispatch => {
    if (!isFilteredString(groupId)) return
    const result = await answered(
      managers.get('groupManager').getSeasonLongLeaderboard({groupId}),
    )
    const leaderboard = LeaderboardUtil.formatLeaderboardQueryResult(result)
    if (leaderboard) dispatch(setGroupLeaderboard({groupId, leaderboard}))
  }
