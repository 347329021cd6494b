/*
 * Keeps contests by id. Whole contests and partial updates go through the shared record helpers,
 * while status and scoreboard pass are set directly on a stored contest.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {GolfContest} from '@services/shared/records'
import {mergeInto, putAll} from '../records'

export type GolfContestsState = Record<string, GolfContest>

export const contestsSlice = createSlice({
  name: 'contests',
  initialState: {} as GolfContestsState,
  reducers: {
    setContests(
      state: GolfContestsState,
      {payload}: PayloadAction<{contests?: GolfContest[]}>,
    ) {
      putAll(state, payload.contests)
    },
    updateContest(
      state: GolfContestsState,
      {payload: {contest}}: PayloadAction<{contest?: Partial<GolfContest>}>,
    ) {
      // The update is partial, so its id may be missing and is passed on as undefined.
      mergeInto(state, contest?._id, contest)
    },
    updateContestStatus(
      state: GolfContestsState,
      {
        payload: {contestId, newStatus},
      }: PayloadAction<{contestId?: string; newStatus?: string}>,
    ) {
      // An update for a contest that isn't stored is dropped, as it would otherwise leave a record
      // with nothing but a status.
      const contest = state[contestId ?? '']
      if (contest && typeof newStatus === 'string') {
        contest.status = newStatus as GolfContest['status']
      }
    },
    updateScoreboardPass(
      state: GolfContestsState,
      {
        payload: {contestId, pass},
      }: PayloadAction<{contestId: string; pass?: number | string}>,
    ) {
      const contest = state[contestId]
      // The pass is overwritten without comparing it to the last one, so the latest call wins.
      if (contest) contest.lastScoreboardPass = pass
    },
  },
})

export const {
  setContests,
  updateContest,
  updateContestStatus,
  updateScoreboardPass,
} = contestsSlice.actions
