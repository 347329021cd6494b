/*
 * Questions live in a map by id and arrive as a map, as a list or one at a time. Updates are
 * merged, so a partial question doesn't wipe the fields it lacks.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {GolfQuestion} from '@services/shared/records'
import {mergeInto, putAll} from '../records'

export type GolfQuestionsState = Record<string, GolfQuestion>

export const questionsSlice = createSlice({
  name: 'questions',
  initialState: {} as GolfQuestionsState,
  reducers: {
    updateQuestions(
      state: GolfQuestionsState,
      {payload}: PayloadAction<{questions: GolfQuestionsState}>,
    ) {
      for (const [id, question] of Object.entries(payload.questions)) {
        // `mergeInto` comes first; a question it couldn't merge is stored as it came.
        if (!mergeInto(state, id, question)) state[id] = question
      }
    },
    addQuestions(
      state: GolfQuestionsState,
      {payload}: PayloadAction<{questions?: GolfQuestion[]}>,
    ) {
      putAll(state, payload.questions)
    },
    addQuestion(
      state: GolfQuestionsState,
      {payload: {question}}: PayloadAction<{question?: GolfQuestion}>,
    ) {
      if (!question?._id) return
      // Spreading an unknown question's `undefined` adds nothing, so this both inserts and merges.
      // With `{title, status: 'locked'}` stored, `{status: 'resolved'}` changes the status and
      // keeps the title.
      state[question._id] = {...state[question._id], ...question}
    },
    updateQuestionStatus(
      state: GolfQuestionsState,
      {
        payload: {questionId, status},
      }: PayloadAction<{
        questionId: string
        status: GolfQuestion['status']
      }>,
    ) {
      const question = state[questionId]
      // A status for a question that isn't stored is dropped instead of creating a partial record.
      if (question) question.status = status
    },
    reset: () => ({}),
  },
})

export const {
  updateQuestions,
  addQuestions,
  addQuestion,
  updateQuestionStatus,
  reset: resetQuestions,
} = questionsSlice.actions
