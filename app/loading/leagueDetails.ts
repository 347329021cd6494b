import {configNow} from '@app/config/configNow'
import type {GolfThunk} from '@app/store'
import {fetchSeasonLongLeaderboard} from '@app/store/thunks/leaderboards'
import {
  fetchGroupsForContest,
  fetchGroupsForGroupIds,
} from '@app/store/thunks/leagues'
import {fetchMatchupsForGroups} from '@app/store/thunks/matchups'
import {
  fetchStandingGroupMemberships,
  fetchStandingGroupsMemberships,
} from '@app/store/thunks/memberships'
import {load} from './load'

/** The leagues and royales themselves. */
export const groups = (groupIds: readonly string[]) =>
  load('groups', groupIds, () => fetchGroupsForGroupIds({groupIds}))

/** The royale groups of a contest, also of one that is over. */
export const royales = (contestId: string) =>
  load('royales', [contestId], () => fetchGroupsForContest({contestId}))

/** Matchups and members of these leagues, in one request each. */
export function leagueContents(groupIds: readonly string[]) {
  const graphQlUrl = configNow()?.defaults?.urls?.graphql
  const of = {graphQlUrl, groupIds}
  const fetchContents = (): GolfThunk => async dispatch => {
    await Promise.all([
      dispatch(fetchMatchupsForGroups(of)),
      dispatch(fetchStandingGroupsMemberships(of)),
    ])
  }
  return load('league contents', [graphQlUrl, ...groupIds], fetchContents)
}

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
