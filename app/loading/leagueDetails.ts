import {configNow} from '@app/config/configNow'
import type {GolfThunk} from '@app/store'
import {fetchSeasonLongLeaderboard} from '@app/store/thunks/leaderboards'
import {fetchMatchupsForGroups} from '@app/store/thunks/matchups'
import {
  fetchStandingGroupMemberships,
  fetchStandingGroupsMemberships,
} from '@app/store/thunks/memberships'
import {load} from './load'

const fetchLeagueContents =
  (groupIds: readonly string[]): GolfThunk =>
  async dispatch => {
    const graphQlUrl = configNow()?.defaults?.urls?.graphql
    await Promise.all([
      dispatch(fetchMatchupsForGroups({graphQlUrl, groupIds})),
      dispatch(fetchStandingGroupsMemberships({graphQlUrl, groupIds})),
    ])
  }

/** Matchups and members of these leagues, in one request each. */
export const leagueContents = (groupIds: readonly string[]) =>
  load('league contents', groupIds, () => fetchLeagueContents(groupIds))

/** Names and pictures of who is in a league. */
export function members(groupId: string) {
  const graphQlUrl = configNow()?.defaults?.urls?.graphql
  return load('members', [graphQlUrl, groupId], () =>
    fetchStandingGroupMemberships({graphQlUrl, groupId}),
  )
}

/** The points of a season. */
export const standings = (groupId: string) =>
  load('standings', [groupId], () => fetchSeasonLongLeaderboard({groupId}))
