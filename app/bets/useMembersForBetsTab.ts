import {useGolfDispatch, useRedux} from '@app/store'
import {selectCurrentLeagueId} from '@app/store/selectors'
import {
  type BetsTabMember,
  setMembershipUsersData,
} from '@app/store/slices/betsTab'
import {useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {managers} from '@services/registry/managers'
import type {Membership, PublicUser} from '@services/shared/records'
import {useCallback, useEffect, useState} from 'react'

function membersOf(
  memberships: readonly Membership[],
  users: readonly PublicUser[],
  groupId: string,
): Record<string, BetsTabMember> {
  const avatars = new Map(
    users.map(({_id, profile}) => [_id, profile?.image?.path]),
  )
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
  const {memberships = [], error} = await managers
    .get('groupManager')
    .getGroupMemberships({groupIds: [groupId]})
  if (error) throw new Error('The members were refused')
  if (memberships.length === 0) return {}
  const userIds = memberships.map(({userId}) => userId)
  const {users = []} = await managers
    .get('userManager')
    .getUsersView({userIds, view: 'public'})
    .catch(() => ({users: []}))
  return membersOf(memberships, users, groupId)
}

/** Keeps the names and pictures of the current league's members. */
export function useMembersForBetsTab() {
  const dispatch = useGolfDispatch()
  const latest = useLatest()
  const leagueId = useRedux(selectCurrentLeagueId)
  const [loaded, setLoaded] = useState<{leagueId?: string; hasFailed: boolean}>(
    {hasFailed: false},
  )

  const load = useCallback(async () => {
    if (!leagueId) return
    try {
      const users = await latest(() => loadMembers(leagueId))
      if (!users) return
      dispatch(setMembershipUsersData({users}))
      setLoaded({leagueId, hasFailed: false})
    } catch {
      setLoaded({leagueId, hasFailed: true})
    }
  }, [dispatch, latest, leagueId])
  useEffect(() => start(load), [load])

  return {
    isLoading: loaded.leagueId !== leagueId,
    hasFailed: loaded.hasFailed,
    reload: load,
  }
}
