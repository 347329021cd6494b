import type {GolfUserState} from '@app/store/slices/user'
import {
  batch,
  store as fantasyStore,
  setAnonToken,
  setTokens,
  setUserId,
} from '@dfs/store'

type Token = string | null

/** Signs the fantasy side in as the golf side is. What is missing stays there as it was. */
export function setDfsAuth({
  accessToken,
  anonToken,
  refreshToken,
  user,
}: {
  accessToken: Token
  anonToken: Token
  refreshToken: Token
  user?: Pick<GolfUserState, 'userId'>
}): void {
  batch(() => {
    if (accessToken && refreshToken) {
      fantasyStore.dispatch(setTokens({accessToken, refreshToken}))
    }
    if (anonToken) fantasyStore.dispatch(setAnonToken({anonToken}))
    if (user) fantasyStore.dispatch(setUserId({userId: user.userId}))
  })
}
