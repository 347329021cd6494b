/*
 * Adds users to the bets tab's part of the store when a royale's list names some that aren't there
 * for the group. The ids left after that comparison go to useMissing, whose result is returned,
 * while the names themselves go to the store.
 */
import {useMissing} from '@app/bets/data/useMissing'
import {useGolfDispatch, useReduxWith} from '@app/store'
import {selectBetsTabUserIdsForGroup} from '@app/store/selectors'
import {
  type BetsTabMember,
  setMembershipUsersData,
} from '@app/store/slices/betsTab'
import {managers} from '@services/registry/managers'
import {answered} from '@services/shared/answered'

/** Names and pictures of a royale's players: it has no memberships. */
export function useGetRoyaleUserData({
  userIds,
  groupId,
  isPeltoRoyale,
}: {
  userIds: readonly string[]
  groupId: string
  isPeltoRoyale: boolean
}) {
  const dispatch = useGolfDispatch()
  const known = useReduxWith(selectBetsTabUserIdsForGroup, groupId)
  // Empty outside a royale, so the hook can be called unconditionally. With a and b given and a
  // known, only b is left.
  const missing = isPeltoRoyale ? userIds.filter(id => !known.includes(id)) : []

  return useMissing(missing, async ids => {
    const {users = []} = await answered(
      managers
        .get('userManager')
        .getUsersView({userIds: ids, view: 'leaderboard'}),
    )
    const members = users.map(({_id, profile}): [string, BetsTabMember] => [
      _id,
      {
        userId: _id,
        displayName: profile?.username,
        avatarURL: profile?.image?.path,
        groupId,
      },
    ])
    dispatch(setMembershipUsersData({users: Object.fromEntries(members)}))
  })
}
