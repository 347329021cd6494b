import {res} from '@app/constants/res'
import {GroupUtil} from '@app/domain/groups'
import type {GolfDispatch} from '@app/store'
import {GetContests} from '@app/store/documents/contests'
import {setContests} from '@app/store/slices/contests'
import {
  deleteLeagueMembership,
  setLeagueMemberships,
  updateLeagueMembership,
} from '@app/store/slices/leagueMemberships'
import {
  addLeague,
  setLeagues,
  updateLeague,
  updateLeagueStatus,
} from '@app/store/slices/leagues'
import {askGraphQL} from '@app/store/thunks/askGraphQL'
import {fetchSeasonLongLeaderboard} from '@app/store/thunks/leaderboards'
import type {GroupEventPayload} from '@dfs/live-events/streamEvents'
import {start} from '@platform/async/start'
import {managers} from '@services/registry/managers'
import type {CurrentConfig} from '@services/shared/RemoteConfig'
import type {GolfContest} from '@services/shared/records'
import keyBy from 'lodash/keyBy'

type Event = {
  data: GroupEventPayload & {groupId: string}
  dispatch: GolfDispatch
}
type MemberEvent = Event & {currentUserId: string | null | undefined}

export async function groupCreatedSSE({data, dispatch}: Event): Promise<void> {
  const {group} = await managers
    .get('groupManager')
    .getGroup({groupId: data.groupId})
  dispatch(addLeague({league: group}))
}

export async function groupUpdatedSSE({data, dispatch}: Event): Promise<void> {
  const {group} = await managers
    .get('groupManager')
    .getGroup({groupId: data.groupId})
  dispatch(updateLeague({league: group}))
}

export function groupStatusUpdatedSSE({
  data: {groupId, newStatus},
  dispatch,
  leaderboardGroupIds,
}: Event & {leaderboardGroupIds: readonly string[]}): void {
  dispatch(updateLeagueStatus({leagueId: groupId, newStatus}))
  refreshLeaderboards(leaderboardGroupIds, dispatch)
}

// What the player does with their own membership is stored where they do it.

export async function membershipCreatedSSE({
  data: {groupId, userId},
  dispatch,
  currentUserId,
}: MemberEvent): Promise<void> {
  if (userId === currentUserId) return
  const {memberships} = await managers
    .get('groupManager')
    .getGroupMemberships({groupIds: [groupId]})
  dispatch(setLeagueMemberships({leagueMemberships: memberships}))
}

export async function membershipUpdatedSSE({
  data: {groupId, userId},
  dispatch,
  currentUserId,
}: MemberEvent): Promise<void> {
  if (!userId || userId === currentUserId) return
  const {membership} = await managers
    .get('groupManager')
    .getMembershipForUser({groupId, userId})
  dispatch(updateLeagueMembership({membership}))
}

export async function membershipDeletedSSE({
  data: {memberId},
  dispatch,
}: Event): Promise<void> {
  dispatch(deleteLeagueMembership({memberId}))
}

/** The results of a closed contest are in: much may have changed. */
export async function processContestClosedSSE({
  config,
  dispatch,
  leaderboardGroupIds,
  allGroupIds,
}: {
  config: CurrentConfig
  dispatch: GolfDispatch
  leaderboardGroupIds: readonly string[]
  allGroupIds: readonly string[]
}): Promise<void> {
  const {Active, Upcoming, Shell} = res.Status
  const {contests} = await askGraphQL<{contests: GolfContest[]}>(
    config.defaults?.urls?.graphql ?? '',
    {
      query: GetContests,
      operationName: res.Query.GetContests,
      variables: {statuses: [Active, Upcoming, Shell]},
    },
  )
  dispatch(setContests({contests}))

  const groupIds = GroupUtil.removeInitializedFromIdArray(allGroupIds)
  if (groupIds.length > 0) {
    const {groups} = await managers.get('groupManager').getGroups({groupIds})
    if (groups?.length) dispatch(setLeagues({leagues: keyBy(groups, '_id')}))
  }
  refreshLeaderboards(leaderboardGroupIds, dispatch)
}

/** Each on its own: one that fails leaves the others be. */
function refreshLeaderboards(
  groupIds: readonly string[],
  dispatch: GolfDispatch,
): void {
  for (const groupId of groupIds) {
    start(dispatch(fetchSeasonLongLeaderboard({groupId})))
  }
}
