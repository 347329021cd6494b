/*
 * Loads the current league's memberships, then the users behind them, and stores both as one
 * record per member. The names come from the memberships and only the pictures from the users,
 * which is why the second request may fail without losing the members.
 */
import {useGolfDispatch, useRedux} from '@app/store'
import {useMembers} from '@app/store/known/members'
import {selectCurrentLeagueId} from '@app/store/selectors'
import {
  type BetsTabMember,
  setMembershipUsersData,
} from '@app/store/slices/betsTab'
import {useRead} from '@platform/reads/useRead'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'
import type {Membership, PublicUser} from '@services/shared/records'

function membersOf(
  memberships: readonly Membership[],
  users: readonly PublicUser[],
  groupId: string,
): Record<string, BetsTabMember> {
  // A user who is missing from the answer has no entry here, and the member is kept with an
  // undefined picture.
  const avatars = new Map(
    users.map(({_id, profile}) => [_id, profile?.image?.path]),
  )
  // Keyed by user: if someone had two memberships, the later one would stand.
  return Object.fromEntries(
    memberships.map(({_id, userId, displayName}) => [
      userId,
      {
        userId,
        displayName,
        membershipId: _id,
        groupId,
        avatarURL: avatars.get(userId),
      },
    ]),
  )
}

/** Without their pictures, when only those can't be had. */
async function loadMembers(groupId: string) {
  const {memberships = []} = await answered(
    managers.get('groupManager').getGroupMemberships({groupIds: [groupId]}),
  )
  if (memberships.length === 0) return {}
  const userIds = memberships.map(({userId}) => userId)
  // Only this request has a catch. If the memberships fail, the whole read fails and nothing is
  // stored.
  const {users = []} = await managers
    .get('userManager')
    .getUsersView({userIds, view: 'public'})
    .catch(() => ({users: []}))
  return membersOf(memberships, users, groupId)
}

/** Keeps the names and pictures of the current league's members. */
export function useMembersForBetsTab() {
  const dispatch = useGolfDispatch()
  const leagueId = useRedux(selectCurrentLeagueId) ?? ''
  return useRead({
    key: leagueId ? ['golf', 'bets members', leagueId] : undefined,
    ask: () => loadMembers(leagueId),
    take: users => dispatch(setMembershipUsersData({users})),
    // Others may still join.
    refresh: useMembers(leagueId).soFar.length,
  })
}
