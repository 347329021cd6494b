import {configNow} from '@app/config/configNow'
import type {GolfThunk} from '@app/store'
import {fetchSeasonLongLeaderboard} from '@app/store/thunks/leaderboards'
import {fetchMatchupsForGroups} from '@app/store/thunks/matchups'
import {fetchStandingGroupsMemberships} from '@app/store/thunks/memberships'
import {start} from '@platform/async/start'

/** Matchups and members of these leagues, in one request each. */
export const fetchLeagueContents =
  (groupIds: readonly string[]): GolfThunk =>
  async dispatch => {
    const graphQlUrl = configNow()?.defaults?.urls?.graphql
    await Promise.all([
      dispatch(fetchMatchupsForGroups({graphQlUrl, groupIds})),
      dispatch(fetchStandingGroupsMemberships({graphQlUrl, groupIds})),
    ])
  }

/** Each on its own: one that fails leaves the others be. */
export const fetchStandings =
  (groupIds: readonly string[]): GolfThunk =>
  async dispatch => {
    for (const groupId of groupIds) {
      start(dispatch(fetchSeasonLongLeaderboard({groupId})))
    }
  }
