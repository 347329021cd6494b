/*
 * Reads the session; the user id has a fallback, the access token has none.
 */
import type {StoreState} from './state'

export const selectAccessToken = (state: StoreState) =>
  state.authentication?.accessToken

export const selectUserId = (state: StoreState) =>
  state.authentication?.userId ?? ''
