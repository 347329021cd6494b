import {fetchAnswer} from '@platform/http/fetchAnswer'
import {SESSIONS, session} from '@platform/session'
import {expiresSoon} from '@platform/tokens/claims'
import {selectConfig} from '../config/useGetConfig'
import {setAccessToken} from '../store/slices/auth'
import {store} from '../store/store'
import {HTTP_METHODS, NETWORK_ERRORS} from './codes'

export const getAnonToken = () => `Bearer ${store.getState().auth.anonToken}`

/** A new access token, or nothing when there is none to be had. */
export async function refreshAccessToken(): Promise<string | undefined> {
  const state = store.getState()
  const {accessToken} = state.auth
  const api = selectConfig(state).urls?.api
  if (!accessToken || !api) return undefined
  // Past the client: its own step for expired tokens would ask for one again.
  const send = (body: unknown) =>
    fetchAnswer(api + SESSIONS, {
      method: HTTP_METHODS.post,
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        Authorization: getAnonToken(),
      },
      body: JSON.stringify(body),
    })
  await session.renew(send, accessToken).catch(() => {})
  const renewed = session.now()?.accessToken
  if (!renewed || renewed === accessToken) return undefined
  store.dispatch(setAccessToken({accessToken: renewed}))
  return renewed
}

/** One that doesn't end right away. */
export async function getAccessToken(): Promise<string> {
  const {accessToken} = store.getState().auth
  if (!accessToken) throw new Error(NETWORK_ERRORS.MISSING_ACCESS_TOKEN)
  if (!expiresSoon(accessToken)) return accessToken
  const renewed = await refreshAccessToken()
  if (!renewed) throw new Error(NETWORK_ERRORS.REFRESH_TOKEN_FAILED)
  return renewed
}
