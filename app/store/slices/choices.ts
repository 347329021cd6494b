/*
 * Keeps choices by id. They arrive as a finished record, a list or a single choice; the first is
 * merged by its keys, the others go through putAll.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {GolfChoice} from '@services/shared/records'
import {putAll} from '../records'

export type GolfChoicesState = Record<string, GolfChoice>

export const choicesSlice = createSlice({
  name: 'choices',
  initialState: {} as GolfChoicesState,
  reducers: {
    setChoices(
      state: GolfChoicesState,
      {payload: {choices}}: PayloadAction<{choices?: GolfChoicesState}>,
    ) {
      // Choices under other ids stay; one with the same id is replaced whole, not field by field.
      if (choices) Object.assign(state, choices)
    },
    addChoices(
      state: GolfChoicesState,
      {payload}: PayloadAction<{choices?: GolfChoice[]}>,
    ) {
      putAll(state, payload.choices)
    },
    addChoice(
      state: GolfChoicesState,
      {payload: {choice}}: PayloadAction<{choice?: GolfChoice}>,
    ) {
      putAll(state, [choice])
    },
    // Returning a new object replaces the whole state.
    reset: () => ({}),
  },
})

export const {
  setChoices,
  addChoices,
  addChoice,
  reset: resetChoices,
} = choicesSlice.actions
