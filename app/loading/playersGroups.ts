import type {GolfRootState} from '@app/store'
import {
  membershipsByLeague,
  selectCurrentSubContest,
  selectSubContestEntryByGroupId,
} from '@app/store/selectors'

/** The royale group that is running now, as a list, if the player is in it. */
export function enteredRoyaleGroup(state: GolfRootState): string[] {
  const royale = selectCurrentSubContest(state)
  return royale && selectSubContestEntryByGroupId(royale._id)(state)
    ? [royale._id]
    : []
}

const groupsWithMembers = (state: GolfRootState) =>
  Object.keys(membershipsByLeague(state))

/** The groups that the player's stored memberships and entries tell of. */
export const selectJoinedGroupIds = (state: GolfRootState): string[] => [
  ...groupsWithMembers(state),
  ...enteredRoyaleGroup(state),
]

/** The same, or what the player's account lists while no membership is stored. */
export function selectAllGroupIds(state: GolfRootState): string[] {
  const groupIds = groupsWithMembers(state)
  return [
    ...(groupIds.length > 0 ? groupIds : (state.user.groupIds ?? [])),
    ...enteredRoyaleGroup(state),
  ]
}
