/*
 * Keeps the recent wins and spins of the community feed and the time of their last refresh. Each
 * setter replaces its list whole, and a payload without entries removes the field, so readers have
 * to expect an absent list as well as an empty one.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {FantasyEntry, RecentSpinsContest} from '../records'
import {atThisMoment} from './dateText'
import {replaceFields} from './fields'

type CommunityState = {
  /** Absent until they could be read. */
  recentWinsEntries?: FantasyEntry[]
  recentSpinsEntries?: FantasyEntry[]
  recentSpinsContest: RecentSpinsContest | null
  /** Date text of the last refresh, failed or not. */
  lastUpdated: string | null
}

const initialState: CommunityState = {
  recentSpinsContest: null,
  lastUpdated: null,
}

export const communitySlice = createSlice({
  name: 'community',
  initialState,
  reducers: {
    setRecentWins(state, {payload}: PayloadAction<{entries?: FantasyEntry[]}>) {
      // The cast changes only the type; `state` is still the Immer draft, so the writes reach the
      // store.
      replaceFields(state as CommunityState, {
        recentWinsEntries: payload.entries,
      })
    },
    setRecentSpins(
      state,
      {payload}: PayloadAction<{entries?: FantasyEntry[]}>,
    ) {
      replaceFields(state as CommunityState, {
        recentSpinsEntries: payload.entries,
      })
    },
    setRecentSpinsContest(
      state,
      {payload}: PayloadAction<{contest?: RecentSpinsContest}>,
    ) {
      // A missing contest turns into null first, because `replaceFields` would delete the field on
      // undefined and its type demands a value or null.
      const {contest = null} = payload
      replaceFields(state as CommunityState, {recentSpinsContest: contest})
    },
    setLastUpdated: {
      prepare: atThisMoment,
      // The time comes with the action from `prepare`, which keeps the reducer pure: replaying the
      // action gives the same text.
      reducer(state, {payload}: PayloadAction<string>) {
        state.lastUpdated = payload
      },
    },
  },
})

export const {
  setRecentWins,
  setRecentSpins,
  setRecentSpinsContest,
  setLastUpdated,
} = communitySlice.actions
