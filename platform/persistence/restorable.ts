import {createAction, type Reducer, type UnknownAction} from '@reduxjs/toolkit'

/** The saved slices, as they come back: at launch, or later from a slow device. */
export const restored = createAction<Record<string, object>>(
  'persistence/restored',
)

/** A root reducer whose saved slices come back whole, field by field as saved. */
export function restorable<State extends object, Preloaded>(
  reducer: Reducer<State, UnknownAction, Preloaded>,
): Reducer<State, UnknownAction, Preloaded> {
  return (state, action) => {
    const next = reducer(state, action)
    return restored.match(action) ? {...next, ...action.payload} : next
  }
}
