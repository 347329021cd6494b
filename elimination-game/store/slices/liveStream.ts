/*
 * Keeps the viewer count of the live stream, zero until a payload arrives; each payload replaces
 * the count instead of adding to it.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'

const initialState = {viewerCount: 0}

export const liveStreamSlice = createSlice({
  name: 'liveStream',
  initialState,
  reducers: {
    setViewerCount(state, {payload}: PayloadAction<{viewerCount: number}>) {
      state.viewerCount = payload.viewerCount
    },
    reset: () => initialState,
  },
})

export const {setViewerCount} = liveStreamSlice.actions
