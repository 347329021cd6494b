/*
 * Holds entries by their id. A map of entries is merged in or replaces everything, a single entry
 * takes the place of its predecessor, and a full reset empties the slice.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {FantasyEntry} from '../records'
import {resetAllStateAction} from '../resetAllState'

type EntriesState = Record<string, FantasyEntry>

export const entriesSlice = createSlice({
  name: 'entries',
  initialState: {} as EntriesState,
  reducers: {
    setEntries(
      state,
      {
        payload: {entriesMap, overwrite},
      }: PayloadAction<{entriesMap: EntriesState; overwrite?: boolean}>,
    ) {
      // On a shared id the incoming entry wins whole; its fields aren't mixed with those of the
      // old one.
      return overwrite ? entriesMap : {...state, ...entriesMap}
    },
    setEntry(state, {payload: {entry}}: PayloadAction<{entry?: FantasyEntry}>) {
      if (entry) (state as EntriesState)[entry._id] = entry
    },
  },
  extraReducers: builder => {
    builder.addCase(resetAllStateAction, () => ({}))
  },
})

export const {setEntries, setEntry} = entriesSlice.actions
