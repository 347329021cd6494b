/*
 * Keeps the numbers of entries for royale groups and trifecta contests. The royale counts are
 * updated id by id, the trifecta counts replaced as a whole.
 */
import {TypingUtil} from '@app/domain/typing'
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'

type Counts = Record<string, number>

export type GolfCountsState = {
  /** By royale group id. */
  entryCounts: Counts
  /** By trifecta contest id. */
  trifectaEntryCounts: Counts
}

const initialState: GolfCountsState = {
  entryCounts: {},
  trifectaEntryCounts: {},
}

export const countsSlice = createSlice({
  name: 'countsSlice',
  initialState,
  reducers: {
    updateEntryCounts(
      state,
      {
        payload: {royaleIds, data},
      }: PayloadAction<{
        royaleIds?: readonly string[]
        data?: {entriesCountByGroup?: Counts}
      }>,
    ) {
      if (!TypingUtil.isArrayWithLength<string>(royaleIds)) return
      for (const id of royaleIds) {
        // Only the requested ids are read; one that the answer leaves out keeps its count.
        const count = data?.entriesCountByGroup?.[id]
        if (count !== undefined) {
          // A zero doesn't replace a known count: 5 stays 5, while an id without a count gets 0.
          state.entryCounts[id] = count || (state.entryCounts[id] ?? 0)
        }
      }
    },
    updateTrifectaCounts(
      state,
      {payload: {data}}: PayloadAction<{data?: Counts}>,
    ) {
      if (data) state.trifectaEntryCounts = data
    },
    reset: () => initialState,
  },
})

export const {
  updateEntryCounts,
  updateTrifectaCounts,
  reset: resetCounts,
} = countsSlice.actions
