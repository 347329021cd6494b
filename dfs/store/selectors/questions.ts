import {createSelector} from '@reduxjs/toolkit'
import {NO_ITEMS, type StoreState} from './state'

export const selectQuestion =
  ({questionId}: {questionId: string}) =>
  (state: StoreState) =>
    state.questions?.[questionId]

/** In the order of the ids; nothing for one that isn't there. */
export const selectQuestions = ({questionIds}: {questionIds?: string[]}) =>
  createSelector(
    [(state: StoreState) => state.questions],
    questions => questionIds?.map(id => questions?.[id]) ?? NO_ITEMS,
  )
