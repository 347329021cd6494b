/*
 * Holds the tokens and the user id of the fantasy session. The setters go through `replaceFields`,
 * so undefined removes a field while null is stored. A full reset clears everything but the
 * anonymous token.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import {resetAllStateAction} from '../resetAllState'
import {replaceFields} from './fields'

export type FantasyTokens = {
  /** While it is there, the fantasy side counts the player as signed in. */
  accessToken?: string | null
  refreshToken?: string | null
  anonToken?: string | null
  userId?: string | null
}

const initialState: FantasyTokens = {
  accessToken: null,
  refreshToken: null,
  anonToken: null,
  userId: null,
}

export const authenticationSlice = createSlice({
  name: 'authentication',
  initialState,
  reducers: {
    setTokens(
      state,
      {
        payload,
      }: PayloadAction<Pick<FantasyTokens, 'accessToken' | 'refreshToken'>>,
    ) {
      // Both tokens are named even if the payload lacks one: `{accessToken: 'a'}` also removes the
      // old refresh token, so that it can't outlive the access token it came with.
      const {accessToken, refreshToken} = payload
      replaceFields(state, {accessToken, refreshToken})
    },
    setAnonToken(
      state,
      {payload}: PayloadAction<Pick<FantasyTokens, 'anonToken'>>,
    ) {
      replaceFields(state, {anonToken: payload.anonToken})
    },
    setUserId(state, {payload}: PayloadAction<Pick<FantasyTokens, 'userId'>>) {
      replaceFields(state, {userId: payload.userId})
    },
  },
  // An `anonToken` that had been removed comes back as null, its initial value.
  extraReducers: builder => {
    // Requests after a sign-out still need a bearer token.
    builder.addCase(resetAllStateAction, ({anonToken = null}) => ({
      ...initialState,
      anonToken,
    }))
  },
})

export const {setTokens, setAnonToken, setUserId} = authenticationSlice.actions
