import {setAnonToken} from './slices/authentication'
import {persistor, store} from './store'

/** For what the library asks before it has a configuration of its own. */
export function setAnonymousToken(anonToken: string | null): void {
  if (anonToken) store.dispatch(setAnonToken({anonToken}))
}

/** As the device holds them; the library had a session of its own once. */
export async function savedTokens() {
  await persistor.flush()
  const {accessToken, refreshToken} = store.getState().authentication
  return {accessToken, refreshToken}
}
