import {isRecord} from '@platform/http/answers'
import {fetchAnswer} from '@platform/http/fetchAnswer'
import {readClaims} from '@platform/tokens/claims'
import {selectConfig} from '../config/useGetConfig'
import {setAccessToken} from '../store/slices/auth'
import {store} from '../store/store'
import {HTTP_METHODS, NETWORK_ERRORS} from './codes'

/** So long before its end a token counts as ended, in milliseconds. */
const MARGIN = 60_000

function isExpired(token: string): boolean {
  const claims = readClaims(token)
  if (!claims) return true
  const {exp} = claims
  return typeof exp === 'number' && Date.now() + MARGIN > exp * 1000
}

export const getAnonToken = () => `Bearer ${store.getState().auth.anonToken}`

/** A new access token, or nothing when there is none to be had. */
export async function refreshAccessToken(): Promise<string | undefined> {
  const state = store.getState()
  const {accessToken, refreshToken} = state.auth
  const api = selectConfig(state).urls?.api
  if (!accessToken || !refreshToken || !api) return undefined
  try {
    // Past the client: its own step for expired tokens would ask for one again.
    const {data} = await fetchAnswer(`${api}/api/v1/sessions`, {
      method: HTTP_METHODS.post,
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        Authorization: getAnonToken(),
      },
      body: JSON.stringify({
        authentication: {
          type: 'refresh',
          credentials: {refreshToken, accessToken},
        },
      }),
    })
    const renewed = isRecord(data) ? data.accessToken : undefined
    if (typeof renewed !== 'string' || !renewed) return undefined
    store.dispatch(setAccessToken({accessToken: renewed}))
    return renewed
  } catch {
    return undefined
  }
}

/** One that doesn't end right away. */
export async function getAccessToken(): Promise<string> {
  const {accessToken} = store.getState().auth
  if (!accessToken) throw new Error(NETWORK_ERRORS.MISSING_ACCESS_TOKEN)
  if (!isExpired(accessToken)) return accessToken
  const renewed = await refreshAccessToken()
  if (!renewed) throw new Error(NETWORK_ERRORS.REFRESH_TOKEN_FAILED)
  return renewed
}
