/*
 * Stores contests under a key made of contest id and render type, so the same contest can be held
 * once for each way to play it. Setting one again under the same key replaces it whole.
 */
import {getContestKey} from '@dfs/contests/contestKey'
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {FantasyContest} from '../records'

type ContestsState = Record<string, FantasyContest>

export const contestsSlice = createSlice({
  name: 'contests',
  initialState: {} as ContestsState,
  reducers: {
    setContest(
      state: ContestsState,
      {payload: {contest}}: PayloadAction<{contest: FantasyContest}>,
    ) {
      const key = getContestKey({
        contestId: contest._id,
        contestRenderType: contest.renderType,
      })
      state[key] = contest
    },
  },
})

export const {setContest} = contestsSlice.actions
