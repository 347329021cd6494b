/*
 * Copies a new team name into three store slices inside one batch: league memberships, matchups
 * and the bets tab.
 */
import type {GolfThunk} from '@app/store'
import {updateUserDisplayName} from '@app/store/slices/betsTab'
import {setLeagueDisplayName} from '@app/store/slices/leagueMemberships'
import {updateDisplayName} from '@app/store/slices/matchups'

/** Every place that shows the team follows at once. */
export const renameTeam =
  (
    membershipId: string | undefined,
    displayName: string | undefined,
  ): GolfThunk =>
  async (dispatch, _, {batch}) => {
    // An empty or undefined name changes nothing, so none of the three can lose the name it has.
    if (!displayName) return
    batch(() => {
      dispatch(setLeagueDisplayName({id: membershipId, field: displayName}))
      dispatch(updateDisplayName({membershipId, displayName}))
      dispatch(updateUserDisplayName({membershipId, displayName}))
    })
  }
