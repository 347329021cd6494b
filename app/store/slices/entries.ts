/*
 * Keeps entries by id. The loading actions pass their entries to putAll in one form or another,
 * and a wager updates the scoring of a single entry or stores it for the first time.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {EntryScoring, GolfEntry} from '@services/shared/records'
import {putAll} from '../records'

export type GolfEntriesState = Record<string, GolfEntry>

export const entriesSlice = createSlice({
  name: 'entries',
  initialState: {} as GolfEntriesState,
  reducers: {
    setEntries(
      state: GolfEntriesState,
      {payload: {entries}}: PayloadAction<{entries?: GolfEntriesState}>,
    ) {
      // Only the values are passed on; the keys of the payload play no part.
      putAll(state, Object.values(entries ?? {}))
    },
    addEntries(
      state: GolfEntriesState,
      {payload}: PayloadAction<{entries?: GolfEntry[]}>,
    ) {
      putAll(state, payload.entries)
    },
    addEntry(
      state: GolfEntriesState,
      {payload: {entry}}: PayloadAction<{entry?: GolfEntry}>,
    ) {
      putAll(state, [entry])
    },
    /** After a wager: a first one has opened the entry. */
    updateEntryScoring(
      state: GolfEntriesState,
      {
        payload: {entryId, scoring, entryResult},
      }: PayloadAction<{
        entryId: string
        scoring?: EntryScoring
        entryResult: GolfEntry
      }>,
    ) {
      // For a stored entry only the scoring is replaced, even by undefined, and the rest of
      // entryResult is ignored. Otherwise entryResult is stored whole under entryId.
      const entry = state[entryId]
      if (entry) entry.scoring = scoring
      else state[entryId] = entryResult
    },
    reset: () => ({}),
  },
})

export const {
  setEntries,
  addEntries,
  addEntry,
  updateEntryScoring,
  reset: resetEntries,
} = entriesSlice.actions
