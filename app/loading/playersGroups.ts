import type {GolfRootState} from '@app/store'
import {membershipsByLeague, selectEnteredRoyales} from '@app/store/selectors'

/** The royale groups running now that the player is in. */
export const enteredRoyaleGroups = (state: GolfRootState): string[] =>
  selectEnteredRoyales(state).map(({_id}) => _id)

const groupsWithMembers = (state: GolfRootState) =>
  Object.keys(membershipsByLeague(state))

/** The groups that the player's stored memberships and entries tell of. */
export const selectJoinedGroupIds = (state: GolfRootState): string[] => [
  ...groupsWithMembers(state),
  ...enteredRoyaleGroups(state),
]

/** The same, or what the player's account lists while no membership is stored. */
export function selectAllGroupIds(state: GolfRootState): string[] {
  const groupIds = groupsWithMembers(state)
  return [
    ...(groupIds.length > 0 ? groupIds : (state.user.groupIds ?? [])),
    ...enteredRoyaleGroups(state),
  ]
}
