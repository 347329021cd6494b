/*
 * Reads two separate sets of leaderboards: the season-long ones, stored by group, and the
 * tournament scoreboards, stored by game. A lookup that finds nothing gives undefined, or the
 * shared empty list for standings.
 */
import {createSelector} from '@reduxjs/toolkit'
import type {
  GolfScoreboard,
  SeasonLongLeaderboard,
  Standing,
} from '@services/shared/records'
import sortBy from 'lodash/sortBy'
import type {GolfRootState} from '../rootReducer'
import {NO_ITEMS, type Selector} from './state'

const selectGroupLeaderboards = (state: GolfRootState) =>
  state.leaderboards.groups

export const selectSeasonLongLeaderboard =
  (groupId: string): Selector<SeasonLongLeaderboard | undefined> =>
  state =>
    state.leaderboards.groups[groupId]

export const selectStandings =
  (groupId: string): Selector<Standing[]> =>
  state =>
    state.leaderboards.groups[groupId]?.details?.standings ?? NO_ITEMS

/**
 * Lowest place first. `sortBy` returns a new array, so the stored standings keep their order; a
 * `count` beyond their number gives them all.
 */
export const selectTopStandings = ({
  count,
  leagueId,
}: {
  count: number
  leagueId: string
}) =>
  createSelector([selectStandings(leagueId)], standings =>
    sortBy(standings, 'place').slice(0, count),
  )

export const selectPopulatedLeaderboardGroupIds = createSelector(
  [selectGroupLeaderboards],
  leaderboards => Object.keys(leaderboards),
)

export const selectPGALeaderboardForGameId =
  (gameId: string): Selector<GolfScoreboard | undefined> =>
  state =>
    state.pgaLeaderboards[gameId]

/**
 * The comparison is strict, so '1' doesn't find a scoreboard whose pass is the number 1. Of
 * several matches the first stored wins.
 */
export const selectPGALeaderboardForPass =
  (pass: number | string): Selector<GolfScoreboard | undefined> =>
  state =>
    Object.values(state.pgaLeaderboards).find(
      ({lastCompletedPass}) => lastCompletedPass === pass,
    )
