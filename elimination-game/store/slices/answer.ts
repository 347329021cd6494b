import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {EliminationAnswer} from '../records'

/** The player's picks in the contest that is open. */
const initialState: {answers: EliminationAnswer[]} = {answers: []}

export const answerSlice = createSlice({
  name: 'answer',
  initialState,
  reducers: {
    setAnswers(
      state,
      {payload}: PayloadAction<{answers: EliminationAnswer[]}>,
    ) {
      state.answers = payload.answers
    },
    resetAnswers: () => initialState,
  },
})

export const {setAnswers, resetAnswers} = answerSlice.actions
