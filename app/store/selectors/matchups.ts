/*
 * Reads matchups, league memberships and the bets tab out of the store. Two shared indexes group
 * the stored matchups and memberships by league, and the per-league selectors look their list up
 * there instead of walking the records again. Functions that call createSelector inside return a
 * new selector with its own cache at each call, so a caller has to keep the returned selector for
 * that cache to help.
 */
import {MatchupUtils} from '@app/domain/MatchupUtils'
import {createSelector} from '@reduxjs/toolkit'
import type {Matchup, Membership} from '@services/shared/records'
import groupBy from 'lodash/groupBy'
import mapValues from 'lodash/mapValues'
import type {GolfRootState} from '../rootReducer'
import {selectCurrentLeagueId} from './leagues'
import {NO_ITEMS, placesOf, type Selector} from './state'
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

/**
 * A missing matchup leaves undefined in its place, so the result has the length and order of the
 * ids.
 */
export const selectMatchupsByIds = (ids: readonly string[] | undefined) =>
  createSelector([selectMatchups], matchups => placesOf(matchups, ids))

// A season holds thousands: each list of leagues walks them once, not once a row.
const matchupsByLeague = createSelector([selectMatchups], matchups =>
  groupBy(Object.values(matchups), ({details}) => details?.group?._id),
)

/**
 * A league without matchups gets the shared frozen list, so the reference stays the same between
 * calls.
 */
export const selectMatchupsForGroup =
  (groupId: string): Selector<Matchup[]> =>
  state =>
    matchupsByLeague(state)[groupId] ?? NO_ITEMS

/**
 * groupBy makes new lists for the leagues whenever a matchup changes, so this filter then runs
 * again even if its own league is unchanged.
 */
export const selectMatchupsForGroupAndContest = (
  groupId: string,
  contestId: string,
) =>
  createSelector([selectMatchupsForGroup(groupId)], matchups =>
    matchups.filter(({details}) => details?.contest?._id === contestId),
  )

/** The signed-in player's. */
export const selectMatchupsForGroupAndUser = (groupId: string) =>
  createSelector(
    [selectMatchupsForGroup(groupId), selectUserId],
    (matchups, userId) =>
      matchups.filter(matchup => MatchupUtils.isUserInMatchup(matchup, userId)),
  )

export const selectMembershipsById = (ids: readonly string[] | undefined) =>
  createSelector([selectMemberships], memberships => placesOf(memberships, ids))

const membersByLeague = createSelector([selectMemberships], memberships =>
  groupBy(Object.values(memberships), 'groupId'),
)

export const selectMembershipForLeague =
  (groupId: string): Selector<Membership[]> =>
  state =>
    membersByLeague(state)[groupId] ?? NO_ITEMS

/**
 * The inner selector is made anew at each call without losing the cache, which sits in
 * membersByLeague.
 */
export const selectCurrentLeagueMemberships: Selector<Membership[]> = state =>
  selectMembershipForLeague(selectCurrentLeagueId(state) ?? '')(state)

/** The ids of each group's memberships. */
export const membershipsByLeague = createSelector([membersByLeague], members =>
  mapValues(members, memberships => memberships.map(({_id}) => _id)),
)

/**
 * Object.keys makes a new array, but only after the bets tab has changed.
 */
export const selectBetsTabUserIdsForGroup = (groupId: string) =>
  createSelector([selectBetsTab], ({users}) =>
    Object.keys(users[groupId] ?? {}),
  )
