/*
 * Loads the season-long leaderboard of one group, formats it and stores it under the group's id.
 */
import {isFilteredString} from '@app/domain/reading'
import {LeaderboardUtil} from '@app/domain/standings'
import {makeNews} from '@platform/reads/news'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {SeasonLongLeaderboard} from '@services/shared/records'
import {setGroupLeaderboard} from '../slices/leaderboards'
import type {GolfThunk} from '../store'

const news = makeNews<{_id: string; leaderboard: SeasonLongLeaderboard}>()

export const fetchSeasonLongLeaderboard =
  ({groupId}: {groupId: string | undefined}): GolfThunk =>
  async dispatch => {
    if (!isFilteredString(groupId)) return
    // The news reads lists, so the one leaderboard is wrapped in a list that is empty when the
    // formatter yields none. Then `found` is undefined, nothing is dispatched, and a leaderboard
    // stored earlier stays.
    const [found] = await news.read(async () => {
      const result = await answered(
        managers.get('groupManager').getSeasonLongLeaderboard({groupId}),
      )
      const leaderboard = LeaderboardUtil.formatLeaderboardQueryResult(result)
      // A season that hasn’t begun has none.
      return leaderboard ? [{_id: groupId, leaderboard}] : []
    })
    if (found) dispatch(setGroupLeaderboard({groupId, ...found}))
  }
