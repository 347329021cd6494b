/*
 * Collects local changes to questions by question id. Repeated updates of one question add up:
 * `{a: 1}` and then `{b: 2}` leave both fields, and a later value of the same field wins.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {FantasyQuestion} from '../records'

/** Only what was changed here since the questions were fetched. */
type QuestionsState = Record<string, Partial<FantasyQuestion>>

export const questionsSlice = createSlice({
  name: 'questions',
  initialState: {} as QuestionsState,
  reducers: {
    updateQuestion(
      state,
      {
        payload: {questionId, updates},
      }: PayloadAction<{
        questionId: string
        updates: Partial<FantasyQuestion>
      }>,
    ) {
      const questions = state as QuestionsState
      // Spreading an absent question adds nothing, so the first update needs no preparation. The
      // merge is one level deep: a nested object is replaced whole.
      questions[questionId] = {...questions[questionId], ...updates}
    },
  },
})

export const {updateQuestion} = questionsSlice.actions
