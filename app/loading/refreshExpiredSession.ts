import {managers} from '@services/registry/managers'

/** Renews the session when its access token is about to expire. */
export async function refreshExpiredSession(): Promise<void> {
  await managers.get('networkingManager').freshAccessToken()
}
