/*
 * Reads the community slice. The two lists fall back to the shared NO_ITEMS, so repeated calls
 * give the same reference while nothing is loaded.
 */
import {NO_ITEMS, type StoreState} from './state'

export const selectRecentWins = (state: StoreState) =>
  state.community?.recentWinsEntries ?? NO_ITEMS
export const selectRecentSpins = (state: StoreState) =>
  state.community?.recentSpinsEntries ?? NO_ITEMS
export const selectRecentSpinsContest = (state: StoreState) =>
  state.community?.recentSpinsContest
export const selectLastUpdatedCommunity = (state: StoreState) =>
  state.community?.lastUpdated
