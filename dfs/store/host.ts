import {resetAllStateAction} from './resetAllState'
import {setAnonToken, setTokens, setUserId} from './slices/authentication'
import {batch, persistor, store} from './store'

type Token = string | null

/** Signs the library in as its host is. What is missing stays as it was. */
export function setDfsAuth({
  accessToken,
  anonToken,
  refreshToken,
  user,
}: {
  accessToken: Token
  anonToken: Token
  refreshToken: Token
  user?: {userId: string | null}
}): void {
  batch(() => {
    if (accessToken && refreshToken) {
      store.dispatch(setTokens({accessToken, refreshToken}))
    }
    if (anonToken) store.dispatch(setAnonToken({anonToken}))
    if (user) store.dispatch(setUserId({userId: user.userId}))
  })
}

/** The player has signed out of the host. */
export function forgetPlayer(): void {
  store.dispatch(resetAllStateAction())
}

/** Until the device holds what the store holds. */
export const saveNow = (): Promise<void> => persistor.flush()
