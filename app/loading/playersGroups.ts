import type {GolfRootState} from '@app/store'
import {membershipsByLeague, selectEnteredRoyales} from '@app/store/selectors'

/** The open royale groups that the player is in. */
export const enteredRoyaleGroups = (state: GolfRootState): string[] =>
  selectEnteredRoyales(state).map(({_id}) => _id)

/** The groups that the stored memberships tell of. */
export const groupsWithMembers = (state: GolfRootState) =>
  Object.keys(membershipsByLeague(state))

/** With the player's royales; those that their account lists while no membership is stored. */
export function selectAllGroupIds(state: GolfRootState): string[] {
  const groupIds = groupsWithMembers(state)
  return [
    ...(groupIds.length > 0 ? groupIds : (state.user.groupIds ?? [])),
    ...enteredRoyaleGroups(state),
  ]
}
