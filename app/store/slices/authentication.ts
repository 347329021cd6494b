import {createSlice, type PayloadAction} from '@reduxjs/toolkit'

type Token = string | null | undefined

/**
 * Tokens that an earlier version of the app kept here. The start moves them to
 * where tokens are kept now.
 */
export type GolfAuthenticationState = {
  accessToken?: Token
  refreshToken?: Token
  /** Copies, made before the two above are cleared. */
  oldAccessToken?: Token
  oldRefreshToken?: Token
}

const initialState: GolfAuthenticationState = {
  accessToken: null,
  refreshToken: null,
  oldAccessToken: null,
  oldRefreshToken: null,
}

export const authenticationSlice = createSlice({
  name: 'authentication',
  initialState,
  reducers: {
    setOldTokens(
      state,
      {payload}: PayloadAction<{accessToken?: Token; refreshToken?: Token}>,
    ) {
      state.oldAccessToken = payload.accessToken
      state.oldRefreshToken = payload.refreshToken
    },
    clearTokens(state) {
      state.accessToken = null
      state.refreshToken = null
    },
  },
})

export const {setOldTokens, clearTokens} = authenticationSlice.actions
