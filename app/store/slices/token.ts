import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {TokenType} from '@services/tokens/PeltoTokenService'

/** A copy of the kept tokens, for those who can't wait for storage. */
export type GolfTokenState = Record<TokenType, string | null>

const initialState: GolfTokenState = {
  accessToken: null,
  refreshToken: null,
  anonToken: null,
}

export const tokenSlice = createSlice({
  name: 'token',
  initialState,
  reducers: {
    setToken(
      state,
      {
        payload: {tokenType, token},
      }: PayloadAction<{tokenType: TokenType; token: string | null}>,
    ) {
      state[tokenType] = token
    },
  },
})

export const {setToken} = tokenSlice.actions
