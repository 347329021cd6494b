/*
 * Reads contests from the golf state, one by one, as derived lists, or as the current one that
 * `ui` points to. Lookups return the stored object itself. Results that have to be built go
 * through `createSelector`, which hands back the same object until the contests change.
 */
import {ContestUtils} from '@app/domain/contests'
import {createSelector} from '@reduxjs/toolkit'
import type {GolfContest} from '@services/shared/records'
import keyBy from 'lodash/keyBy'
import type {GolfRootState} from '../rootReducer'
import {NO_FIELDS, type Selector, storedOf} from './state'

export const selectContests = (state: GolfRootState) => state.contests

export const selectContest =
  (contestId: string): Selector<GolfContest | undefined> =>
  state =>
    state.contests[contestId]

export const selectContestById = selectContest

/**
 * Each call makes a selector with a cache of its own, so keep the selector rather than make it
 * anew for every read.
 */
export const selectContestsByIds = (ids: readonly string[] | undefined) =>
  createSelector([selectContests], contests =>
    keyBy(storedOf(contests, ids), '_id'),
  )

/**
 * One item per contest, undefined for a contest without games.
 */
export const selectContestGames = createSelector([selectContests], contests =>
  Object.values(contests).map(({games}) => games?.[0]),
)

export const contestsByPriority = createSelector([selectContests], contests =>
  ContestUtils.sortContestsByPriority(Object.values(contests)).map(
    ContestUtils.getContestIdFromContest,
  ),
)

export const selectCurrentContestId = (state: GolfRootState) =>
  state.ui.currentContestId

export const selectCurrentContest: Selector<GolfContest | undefined> = state =>
  state.contests[state.ui.currentContestId]

/**
 * The shared empty object keeps the result identical between reads while there is nothing to show.
 */
export const selectCurrentContestExtendedFields: Selector<
  NonNullable<GolfContest['extendedFields']>
> = state => selectCurrentContest(state)?.extendedFields ?? NO_FIELDS

export const selectLastCompletedPass = (state: GolfRootState) =>
  selectCurrentContest(state)?.lastCompletedPass

export const selectCurrentPrizeForGroup =
  (groupId: string): Selector<string | undefined> =>
  state =>
    selectCurrentContest(state)?.prizes?.find(
      prize => prize.groupId === groupId,
    )?.giveaway?.description

export const selectCurrentLeagueHomeContest = (state: GolfRootState) =>
  state.ui.leagueHome?.selectedContestId
