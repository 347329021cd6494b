/*
 * Keeps three tokens in the store. Each setter replaces its own and leaves the other two alone, so
 * renewing several takes several dispatches; resetAuth puts all of them back in one step.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'

const initialState = {accessToken: '', anonToken: '', refreshToken: ''}

export const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    setAccessToken(state, {payload}: PayloadAction<{accessToken: string}>) {
      state.accessToken = payload.accessToken
    },
    setAnonToken(state, {payload}: PayloadAction<{anonToken: string}>) {
      state.anonToken = payload.anonToken
    },
    setRefreshToken(state, {payload}: PayloadAction<{refreshToken: string}>) {
      state.refreshToken = payload.refreshToken
    },
    resetAuth: () => initialState,
  },
})

export const {setAccessToken, setAnonToken, setRefreshToken, resetAuth} =
  authSlice.actions
