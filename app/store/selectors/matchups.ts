import {GroupUtil} from '@app/domain/groups'
import {MatchupUtils} from '@app/domain/MatchupUtils'
import {createSelector} from '@reduxjs/toolkit'
import type {Matchup} from '@services/shared/records'
import type {GolfRootState} from '../rootReducer'
import {selectCurrentLeagueId} from './leagues'
import {placesOf, type Selector} from './state'
import {selectUserId} from './user'

export const selectMatchups = (state: GolfRootState) => state.matchups
export const selectMemberships = (state: GolfRootState) =>
  state.leagueMemberships
export const selectBetsTab = (state: GolfRootState) => state.betsTab
export const selectMatchupUserId = (state: GolfRootState) =>
  state.ui.currentMatchupUserId

export const selectMatchupById =
  (matchupId: string): Selector<Matchup | undefined> =>
  state =>
    state.matchups[matchupId]

export const selectMatchupsByIds = (ids: readonly string[] | undefined) =>
  createSelector([selectMatchups], matchups => placesOf(matchups, ids))

export const selectMatchupsForGroup = (groupId: string) =>
  createSelector([selectMatchups], matchups =>
    Object.values(matchups).filter(
      ({details}) => details?.group?._id === groupId,
    ),
  )

export const selectMatchupsForGroupAndContest = (
  groupId: string,
  contestId: string,
) =>
  createSelector([selectMatchups], matchups =>
    MatchupUtils.getMatchupForGroupAndContest(matchups, groupId, contestId),
  )

/** The signed-in player's. */
export const selectMatchupsForGroupAndUser = (groupId: string) =>
  createSelector([selectMatchups, selectUserId], (matchups, userId) =>
    MatchupUtils.getMatchupsForGroupAndUser(matchups, groupId, userId),
  )

export const selectMembershipsById = (ids: readonly string[] | undefined) =>
  createSelector([selectMemberships], memberships => placesOf(memberships, ids))

export const selectMembershipForLeague = (groupId: string) =>
  createSelector([selectMemberships], memberships =>
    GroupUtil.getGroupMemberships({memberships, groupId}),
  )

export const selectCurrentLeagueMemberships = createSelector(
  [selectMemberships, selectCurrentLeagueId],
  (memberships, groupId = '') =>
    GroupUtil.getGroupMemberships({memberships, groupId}),
)

/** The ids of each group's memberships. */
export const membershipsByLeague = createSelector(
  [selectMemberships],
  memberships => {
    const ids: Record<string, string[]> = {}
    for (const {_id, groupId} of Object.values(memberships)) {
      ids[groupId] ??= []
      ids[groupId].push(_id)
    }
    return ids
  },
)

export const selectBetsTabUserIdsForGroup = (groupId: string) =>
  createSelector([selectBetsTab], ({users}) =>
    Object.keys(users[groupId] ?? {}),
  )
