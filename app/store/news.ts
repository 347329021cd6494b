import {makeNews} from '@platform/reads/news'
import {makeStoreNews} from '@platform/reads/storeNews'
import {createSelector} from '@reduxjs/toolkit'
import type {GolfUser} from '@services/shared/records'
import type {GolfRootState} from './rootReducer'
import {store} from './store'

const {getState} = store

// Each of these is read in several ways, and changed by live events and presses.
export const contestNews = makeStoreNews(() => getState().contests)
export const questionNews = makeStoreNews(() => getState().questions)
export const choiceNews = makeStoreNews(() => getState().choices)
export const leagueNews = makeStoreNews(() => getState().leagues)
export const membershipNews = makeStoreNews(() => getState().leagueMemberships)
export const matchupNews = makeStoreNews(() => getState().matchups)
export const entryNews = makeStoreNews(() => getState().entries)

/** The player's own record, alone. */
const selectPlayer = createSelector(
  [(state: GolfRootState) => state.user],
  ({userId, ...user}): Record<string, GolfUser> =>
    userId ? {[userId]: {_id: userId, ...user}} : {},
)
export const playerNews = makeStoreNews(() => selectPlayer(getState()))

/** How many play in a group. */
export const countNews = makeNews<{_id: string; count: number}>()
