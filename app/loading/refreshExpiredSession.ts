import {managers} from '@services/registry/managers'

/** Renews the session when its access token is about to expire. */
export async function refreshExpiredSession(): Promise<void> {
  const tokenManager = managers.get('tokenManager')
  const token = await tokenManager.getAccessToken()
  if (tokenManager.isTokenExpired({token, time: Date.now()})) {
    await managers.get('networkingManager').refreshSession()
  }
}
