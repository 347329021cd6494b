/*
 * Keeps, for each contest id, the league and statistic on view and the questions picked, keyed by
 * question id. The reducers change a draft of that state in place, and a contest gets its record
 * from the first action that needs one. The shared reset action replaces the whole state, so the
 * records of all contests go at once.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {FantasyQuestion} from '../records'
import {resetAllStateAction} from '../resetAllState'

type SquadRecord = {
  /** Position of the league on view. */
  activeLeague?: number
  /** Position of the statistic on view, by league. */
  activeStatistic?: Record<number, number>
  selections?: Record<string, FantasyQuestion>
}

type SquadState = Record<string, SquadRecord>

type OnContest<Payload = unknown> = PayloadAction<{contestId: string} & Payload>

function recordOf(state: SquadState, contestId: string): SquadRecord {
  state[contestId] ??= {}
  return state[contestId]
}

export const squadSlice = createSlice({
  name: 'squad',
  initialState: {} as SquadState,
  reducers: {
    setActiveLeague(state, {payload}: OnContest<{leagueIndex: number}>) {
      const {contestId, leagueIndex} = payload
      const record = state[contestId]
      // Compared with undefined because 0 is a valid position.
      if (record?.activeLeague === undefined) {
        state[contestId] = {
          activeLeague: leagueIndex,
          activeStatistic: {[leagueIndex]: 0},
          selections: {},
        }
        return
      }
      record.activeLeague = leagueIndex
      // An existing map stays as it is, so a league seen before keeps its statistic and a new one
      // gets no entry here.
      record.activeStatistic ??= {[leagueIndex]: 0}
    },
    setActiveLeagueStatistic(
      state,
      {payload}: OnContest<{statisticIndex: number; leagueIndex?: number}>,
    ) {
      const {contestId, statisticIndex} = payload
      // A league in the payload wins over the one on view. With league 2 on view and none given,
      // statistic 3 is stored as {2: 3}.
      const league = payload.leagueIndex ?? state[contestId]?.activeLeague ?? 0
      state[contestId] ??= {activeLeague: league, selections: {}}
      const record = state[contestId]
      record.activeStatistic = {
        ...record.activeStatistic,
        [league]: statisticIndex,
      }
    },
    addSelection(state, {payload}: OnContest<{question: FantasyQuestion}>) {
      const record = recordOf(state, payload.contestId)
      record.selections ??= {}
      // Picking the same question again replaces its entry.
      record.selections[payload.question._id] = payload.question
    },
    removeSelection(state, {payload}: OnContest<{questionId: string}>) {
      const record = recordOf(state, payload.contestId)
      record.selections ??= {}
      delete record.selections[payload.questionId]
    },
    clearSelections(state, {payload}: OnContest) {
      const record = state[payload.contestId]
      if (record) record.selections = {}
    },
  },
  extraReducers: builder => {
    builder.addCase(resetAllStateAction, () => ({}))
  },
})

export const {
  setActiveLeague,
  setActiveLeagueStatistic,
  addSelection,
  removeSelection,
  clearSelections,
} = squadSlice.actions
