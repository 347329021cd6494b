/*
 * Keeps, for each contest, the player's entry and the counts of entries and choices. These arrive
 * separately and in no fixed order, so the setters create the record when needed and touch only
 * their own field. Changing a status or forgetting the choice counts needs something stored
 * already and does nothing without it.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {EliminationEntry} from '../records'

export type EntryRecord = {
  entry?: EliminationEntry | null
  /** Of all players in the game's group. */
  entriesCount?: number
  /** How many chose each side, by question id and choice id. */
  entryChoiceCount?: Record<string, Record<string, number>>
}

/** By contest id. */
const initialState: Record<string, EntryRecord> = {}

function recordOf(
  state: Record<string, EntryRecord>,
  contestId: string,
): EntryRecord {
  state[contestId] ??= {}
  return state[contestId]
}

export const entriesSlice = createSlice({
  name: 'entries',
  initialState,
  reducers: {
    updateEntryCounts(
      state,
      {payload}: PayloadAction<{contestId: string; count: number | undefined}>,
    ) {
      recordOf(state, payload.contestId).entriesCount = payload.count
    },
    /** Only the newest round's counts are kept. */
    updateEntryChoiceCount(
      state,
      {
        payload: {contestId, questionId, choiceCounts},
      }: PayloadAction<{
        contestId: string
        questionId: string
        choiceCounts: Record<string, number>
      }>,
    ) {
      // A new object replaces the old one, which drops the rounds before: after counts for 'q1'
      // and then 'q2', only 'q2' is left.
      recordOf(state, contestId).entryChoiceCount = {[questionId]: choiceCounts}
    },
    /** Nobody has told them for a while. */
    forgetChoiceCounts(state, {payload}: PayloadAction<{contestId: string}>) {
      // Looked up without recordOf, so that forgetting doesn't create a record.
      const record = state[payload.contestId]
      if (record) record.entryChoiceCount = {}
    },
    setEntry(
      state,
      {payload}: PayloadAction<{contestId: string; entry: EliminationEntry}>,
    ) {
      recordOf(state, payload.contestId).entry = payload.entry
    },
    updateEntryStatus(
      state,
      {payload}: PayloadAction<{contestId: string; entryStatus: string}>,
    ) {
      // A status alone makes no entry, since an entry needs its id.
      const entry = state[payload.contestId]?.entry
      if (entry) entry.entryStatus = payload.entryStatus
    },
    reset: () => initialState,
  },
})

export const {
  updateEntryCounts,
  updateEntryChoiceCount,
  forgetChoiceCounts,
  setEntry,
  updateEntryStatus,
} = entriesSlice.actions
