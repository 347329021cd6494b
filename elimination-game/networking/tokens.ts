/*
 * Renews the player's tokens by posting to the configured API with the anonymous token, and gives
 * out the access token to use. `getAccessToken` hands `sendRenewal` to the session, which calls it
 * when a renewal is due.
 */
import {fetchAnswer} from '@platform/http/fetchAnswer'
import {SESSIONS, type SendRenewal, session} from '@platform/session'
import {selectConfig} from '../config/useGetConfig'
import {store} from '../store/store'
import {HTTP_METHODS, NETWORK_ERRORS} from './codes'

export const getAnonToken = () => `Bearer ${store.getState().auth.anonToken}`

export const sendRenewal: SendRenewal = async ({authentication}) => {
  const api = selectConfig(store.getState()).urls?.api
  // Without an API address the renewal rejects before anything is sent.
  if (!api) throw new Error(NETWORK_ERRORS.REFRESH_TOKEN_FAILED)
  return fetchAnswer(api + SESSIONS, {
    method: HTTP_METHODS.post,
    headers: {
      Accept: 'application/json',
      'Content-Type': 'application/json',
      Authorization: getAnonToken(),
    },
    body: JSON.stringify({authentication}),
  })
}

/** Renewed first when it ends soon or was refused; the old one when that fails. */
export async function getAccessToken(refused?: string): Promise<string> {
  const token = await session.freshAccessToken(sendRenewal, refused)
  if (!token) throw new Error(NETWORK_ERRORS.MISSING_ACCESS_TOKEN)
  return token
}
