import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {EliminationAnswer} from '../records'

/** What the player has tapped, while the server hasn't listed it. */
export type TappedPick = {questionId: string; selection: {choiceId: string}}

/** The player's picks in the contest that is open. */
const initialState: {answers: EliminationAnswer[]; tapped?: TappedPick} = {
  answers: [],
}

export const answerSlice = createSlice({
  name: 'answer',
  initialState,
  reducers: {
    setAnswers(
      state,
      {payload: {answers}}: PayloadAction<{answers: EliminationAnswer[]}>,
    ) {
      state.answers = answers
      const questionId = state.tapped?.questionId
      if (answers.some(answer => answer.questionId === questionId)) {
        state.tapped = undefined
      }
    },
    setTapped(state, {payload}: PayloadAction<{tapped?: TappedPick}>) {
      state.tapped = payload.tapped
    },
    resetAnswers: () => initialState,
  },
})

export const {setAnswers, setTapped, resetAnswers} = answerSlice.actions
