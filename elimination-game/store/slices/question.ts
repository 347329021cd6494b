/*
 * Keeps the questions and choices of each contest apart, under the contest's id. Loading either
 * kind merges a batch by id, so an arriving record replaces its namesake whole while the rest
 * stay. Status changes work on what has been loaded and never add to it.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {EliminationChoice, EliminationQuestion} from '../records'

/** Each by its own id. */
export type ContestQuestions = {
  questions: Record<string, EliminationQuestion>
  choices: Record<string, EliminationChoice>
}

/** By contest id. */
type QuestionState = Record<string, ContestQuestions>
const initialState: QuestionState = {}

/**
 * Makes the contest's record on first use, so questions and choices may arrive in either order.
 */
function recordOf(state: QuestionState, contestId: string): ContestQuestions {
  state[contestId] ??= {questions: {}, choices: {}}
  return state[contestId]
}

export const questionSlice = createSlice({
  name: 'question',
  initialState,
  reducers: {
    setQuestions(
      state,
      {
        payload: {contestId, questions},
      }: PayloadAction<{
        contestId: string
        questions: ContestQuestions['questions']
      }>,
    ) {
      Object.assign(recordOf(state, contestId).questions, questions)
    },
    setChoices(
      state,
      {
        payload: {contestId, choices},
      }: PayloadAction<{
        contestId: string
        choices: ContestQuestions['choices']
      }>,
    ) {
      Object.assign(recordOf(state, contestId).choices, choices)
    },
    updateQuestionStatus(
      state,
      {
        payload: {contestId, questionId, status},
      }: PayloadAction<{
        contestId: string
        questionId: string
        status: string
      }>,
    ) {
      // A change for an unknown contest or question is dropped; otherwise a question with nothing
      // but a status could appear.
      const question = state[contestId]?.questions[questionId]
      if (question) question.status = status
    },
    reset: () => initialState,
  },
})

export const {setQuestions, setChoices, updateQuestionStatus} =
  questionSlice.actions
