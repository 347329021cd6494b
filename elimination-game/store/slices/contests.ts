/*
 * Keeps the contests under their own ids. setContest replaces the whole record without merging, so
 * a field that the newer one lacks is gone afterwards.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {EliminationContest} from '../records'

/** By contest id. */
const initialState: Record<string, EliminationContest> = {}

export const contestsSlice = createSlice({
  name: 'contests',
  initialState,
  reducers: {
    setContest(state, {payload}: PayloadAction<{contest: EliminationContest}>) {
      state[payload.contest._id] = payload.contest
    },
    resetContests: () => initialState,
  },
})

export const {setContest, resetContests} = contestsSlice.actions
