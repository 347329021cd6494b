/*
 * Keeps one number in the store. setCounter adds its value, so 2 and then 3 give 5; resetCounter
 * returns to 0.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'

const initialState = {counter: 0}

export const exampleSlice = createSlice({
  name: 'example',
  initialState,
  reducers: {
    setCounter(state, {payload}: PayloadAction<{value: number}>) {
      state.counter += payload.value
    },
    resetCounter: () => initialState,
  },
})

export const {setCounter, resetCounter} = exampleSlice.actions
