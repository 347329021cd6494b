import {res} from '@app/constants/res'
import {Subject} from '@app/lib/Subject'
import {store} from '@app/store'
import {readClaims} from '@platform/tokens/claims'
import type {TokenManager} from '@services/tokens/TokenManager'
import type {UserManager} from '@services/users/UserManager'

/** In the place of tokens that an earlier version of the app never had. */
const NO_TOKEN = 'foo'

/**
 * Takes over the tokens that an earlier version of the app has left. A sign-out
 * clears those first, so nothing may be waited for between looking and storing.
 */
async function adoptOldTokens(
  tokenManager: TokenManager,
): Promise<string | null> {
  const {oldAccessToken: accessToken, oldRefreshToken: refreshToken} =
    store.getState().authentication
  if (!accessToken || !refreshToken || refreshToken === NO_TOKEN) return null
  await Promise.all([
    tokenManager.setAccessToken({token: accessToken}),
    tokenManager.setRefreshToken({token: refreshToken}),
  ])
  Subject.next(res.Events.tokenUpdate, {accessToken, refreshToken})
  return accessToken
}

async function keepUserId(
  token: string,
  userManager: UserManager,
): Promise<void> {
  const userId = readClaims(token)?.uid
  if (userId && userId !== (await userManager.getUserId())) {
    await userManager.setUserId({userId})
  }
}

/** The signed-in player's token, or null. */
export async function readAccessToken({
  tokenManager,
  userManager,
}: {
  tokenManager: TokenManager
  userManager: UserManager
}): Promise<string | null> {
  const token =
    (await tokenManager.getAccessToken()) ||
    (await adoptOldTokens(tokenManager))
  // The token is good even when its player's id can't be stored.
  if (token) await keepUserId(token, userManager).catch(() => {})
  return token
}
