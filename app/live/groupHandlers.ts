import {res} from '@app/constants/res'
import {GroupUtil} from '@app/domain/groups'
import {spread} from '@app/loading/gathered'
import {untilRead} from '@app/loading/untilRead'
import type {GolfDispatch} from '@app/store'
import {GetContests} from '@app/store/documents/contests'
import {newestContests, newestLeagues} from '@app/store/newest'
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
import {start} from '@platform/async/start'
import type {GroupEventPayload} from '@platform/liveEvents/events'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {CurrentConfig} from '@services/shared/RemoteConfig'
import type {GolfContest, Group} from '@services/shared/records'
import keyBy from 'lodash/keyBy'
import {reloadLeagueContentsSoon, reloadStandingsSoon} from './liveReloads'

type Event = {
  data: GroupEventPayload & {groupId: string}
  dispatch: GolfDispatch
}
type MemberEvent = Event & {currentUserId: string | null | undefined}

async function readGroup(groupId: string): Promise<Group | undefined> {
  await spread()
  const leagues = await untilRead(() =>
    newestLeagues.read(async () => {
      const {group} = await answered(
        managers.get('groupManager').getGroup({groupId}),
      )
      return group && [group]
    }),
  )
  return leagues?.[0]
}

export async function groupCreatedSSE({data, dispatch}: Event): Promise<void> {
  dispatch(addLeague({league: await readGroup(data.groupId)}))
}

export async function groupUpdatedSSE({data, dispatch}: Event): Promise<void> {
  dispatch(updateLeague({league: await readGroup(data.groupId)}))
  // A season that begins brings its matchups.
  start(dispatch(reloadLeagueContentsSoon([data.groupId])))
}

export function groupStatusUpdatedSSE({
  data: {groupId, newStatus},
  dispatch,
  leaderboardGroupIds,
}: Event & {leaderboardGroupIds: readonly string[]}): void {
  newestLeagues.tell(groupId, {status: newStatus as Group['status']})
  dispatch(updateLeagueStatus({leagueId: groupId, newStatus}))
  start(dispatch(reloadLeagueContentsSoon([groupId])))
  start(dispatch(reloadStandingsSoon(leaderboardGroupIds)))
}

// What the player does with their own membership is stored where they do it.

export async function membershipCreatedSSE({
  data: {groupId, userId},
  dispatch,
  currentUserId,
}: MemberEvent): Promise<void> {
  if (userId === currentUserId) return
  await spread()
  const answer = await untilRead(() =>
    answered(
      managers.get('groupManager').getGroupMemberships({groupIds: [groupId]}),
    ),
  )
  dispatch(setLeagueMemberships({leagueMemberships: answer?.memberships}))
}

export async function membershipUpdatedSSE({
  data: {groupId, userId},
  dispatch,
  currentUserId,
}: MemberEvent): Promise<void> {
  if (!userId || userId === currentUserId) return
  await spread()
  const answer = await untilRead(() =>
    answered(
      managers.get('groupManager').getMembershipForUser({groupId, userId}),
    ),
  )
  dispatch(updateLeagueMembership({membership: answer?.membership}))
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
  await spread()
  const contests = await untilRead(() =>
    newestContests.read(async () => {
      const answer = await askGraphQL<{contests: GolfContest[]}>(
        config.defaults?.urls?.graphql ?? '',
        {
          query: GetContests,
          operationName: res.Query.GetContests,
          variables: {statuses: [Active, Upcoming, Shell]},
        },
      )
      return answer.contests
    }),
  )
  if (!contests) return
  dispatch(setContests({contests}))

  const groupIds = GroupUtil.removeInitializedFromIdArray(allGroupIds)
  if (groupIds.length > 0) {
    const groups = await untilRead(() =>
      newestLeagues.read(async () => {
        const answer = await answered(
          managers.get('groupManager').getGroups({groupIds}),
        )
        return answer.groups
      }),
    )
    if (groups?.length) dispatch(setLeagues({leagues: keyBy(groups, '_id')}))
    start(dispatch(reloadLeagueContentsSoon(groupIds)))
  }
  start(dispatch(reloadStandingsSoon(leaderboardGroupIds)))
}
