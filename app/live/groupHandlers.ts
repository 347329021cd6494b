/*
 * Applies the live events of groups and memberships to the store. Most handlers read the changed
 * record again, through a news object that also hears what is told meanwhile, and dispatch the
 * answer; a status or a deletion is stored from the event itself. Reads have keys naming what they
 * fetch, and readSoon gathers those that events ask for in quick succession.
 */
import {res} from '@app/constants/res'
import {GroupUtil} from '@app/domain/groups'
import {renameTeam} from '@app/leagues/renameTeam'
import {groups, leagueContents, standings} from '@app/loading/leagueDetails'
import type {GolfDispatch} from '@app/store'
import {GetContests} from '@app/store/documents/contests'
import {contestNews, leagueNews, membershipNews} from '@app/store/news'
import {setContests} from '@app/store/slices/contests'
import {
  deleteLeagueMembership,
  setLeagueMemberships,
  updateLeagueMembership,
} from '@app/store/slices/leagueMemberships'
import {
  addLeague,
  updateLeague,
  updateLeagueStatus,
} from '@app/store/slices/leagues'
import {askGraphQL} from '@app/store/thunks/askGraphQL'
import {start} from '@platform/async/start'
import type {GroupEventPayload} from '@platform/liveEvents/events'
import {readNow, readSoon} from '@platform/reads'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {CurrentConfig} from '@services/shared/RemoteConfig'
import type {GolfContest, Group} from '@services/shared/records'
import {required} from '@services/shared/required'

type Event = {
  data: GroupEventPayload & {groupId: string}
  dispatch: GolfDispatch
}
type MemberEvent = Event & {currentUserId: string | null | undefined}

/**
 * The callers share one key per group and differ only in take, which stores the league by adding
 * or updating it.
 */
const readGroup = (groupId: string, take: (league?: Group) => void) =>
  readSoon({
    key: ['golf', 'group', groupId],
    // The news works on lists, so the single group is wrapped in one and taken out again. A status
    // told while the request is under way prevails over the one in the answer.
    ask: () =>
      leagueNews.read(
        async () => {
          const {group} = await answered(
            managers.get('groupManager').getGroup({groupId}),
          )
          return [required(group)]
        },
        ([league]) => take(league),
      ),
  })

export async function groupCreatedSSE({data, dispatch}: Event): Promise<void> {
  await readGroup(data.groupId, league => dispatch(addLeague({league})))
}

export async function groupUpdatedSSE({data, dispatch}: Event): Promise<void> {
  // The league is stored before its contents are asked for.
  await readGroup(data.groupId, league => dispatch(updateLeague({league})))
  // A season that begins brings its matchups.
  await readSoon(leagueContents([data.groupId]))
}

export function groupStatusUpdatedSSE({
  data: {groupId, newStatus},
  dispatch,
  leaderboardGroupIds,
}: Event & {leaderboardGroupIds: readonly string[]}): void {
  // Told as well as dispatched, so that a first read already under way doesn't bring back the
  // older status.
  leagueNews.tell(groupId, {status: newStatus as Group['status']})
  dispatch(updateLeagueStatus({leagueId: groupId, newStatus}))
  start(readSoon(leagueContents([groupId])))
  // Reads all the leaderboards it was given, not just that of the group whose status changed.
  reloadStandings(leaderboardGroupIds)
}

/** Each on its own: one that fails leaves the others be. */
function reloadStandings(groupIds: readonly string[]): void {
  // An empty id is skipped. Nothing is awaited, so a failure can't end the loop.
  for (const id of groupIds) if (id) start(readSoon(standings(id)))
}

// What the player does with their own membership is stored where they do it.

export async function membershipCreatedSSE({
  data: {groupId, userId},
  dispatch,
  currentUserId,
}: MemberEvent): Promise<void> {
  if (userId === currentUserId) return
  // Reads all members of the group, not only the new one. The key below names just the group, so
  // one read can serve several who join at about the same time.
  const ask = async () => {
    const {memberships} = await answered(
      managers.get('groupManager').getGroupMemberships({groupIds: [groupId]}),
    )
    return required(memberships)
  }
  await readSoon({
    key: ['golf', 'members', groupId],
    ask: () =>
      membershipNews.read(ask, leagueMemberships =>
        dispatch(setLeagueMemberships({leagueMemberships})),
      ),
  })
}

export async function membershipUpdatedSSE({
  data: {groupId, userId},
  dispatch,
  currentUserId,
}: MemberEvent): Promise<void> {
  // Without a userId there is nobody to ask for.
  if (!userId || userId === currentUserId) return
  const ask = async () => {
    const {membership} = await answered(
      managers.get('groupManager').getMembershipForUser({groupId, userId}),
    )
    return [required(membership)]
  }
  // The user is part of the key, so changes of two members in one group remain two reads.
  await readSoon({
    key: ['golf', 'member', groupId, userId],
    ask: () =>
      membershipNews.read(ask, ([membership]) => {
        dispatch(updateLeagueMembership({membership}))
        // Matchups hold copies of the member, which need the new name too. The handler doesn't
        // wait for this.
        start(dispatch(renameTeam(membership?._id, membership?.displayName)))
      }),
  })
}

export async function membershipDeletedSSE({
  data: {memberId},
  dispatch,
}: Event): Promise<void> {
  // The id in the event is enough, so nothing is read. The player's own membership is removed here
  // like any other.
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
  // Contests with the status Closed are not among those asked for.
  const {Active, Upcoming, Shell} = res.Status
  const askContests = async () => {
    const answer = await askGraphQL<{contests: GolfContest[]}>(
      config.defaults?.urls?.graphql ?? '',
      {
        query: GetContests,
        operationName: res.Query.GetContests,
        variables: {statuses: [Active, Upcoming, Shell]},
      },
    )
    return required(answer.contests)
  }
  // Awaited, so the groups and standings below are read only after the contests are stored.
  await readSoon({
    key: ['golf', 'all contests'],
    ask: () =>
      contestNews.read(askContests, contests =>
        dispatch(setContests({contests})),
      ),
  })

  // With ["initialized"] as the only entry the result is empty, and both group reads are left out.
  const groupIds = GroupUtil.removeInitializedFromIdArray(allGroupIds)
  if (groupIds.length > 0) {
    await readNow(groups(groupIds))
    // Starts once the groups are in, but the standings needn't wait for it.
    start(readNow(leagueContents(groupIds)))
  }
  reloadStandings(leaderboardGroupIds)
}
