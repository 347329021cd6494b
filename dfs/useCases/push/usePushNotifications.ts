// No screen uses it.

import {handleNetworkError} from '@dfs/errors/failures'
import {rememberPlayer} from '@dfs/services/signedInUser'
import type {UserService} from '@dfs/services/UserService'
import {store} from '@dfs/store'
import {selectAccessToken, selectUserFCMToken} from '@dfs/store/selectors'
import {setUserFCMToken} from '@dfs/store/slices/user'
import {start} from '@platform/async/start'
import {push} from '@platform/push'
import {useEffect} from 'react'
import {useUserService} from '../useService'

/**
 * Sends the token to the server unless it is missing, already in the store, or the player has
 * changed while the device was asked for it.
 */
async function updateToken(userService: UserService, newToken?: string) {
  try {
    // Must come before the first await: it notes who is signed in now, for the comparison after
    // the wait.
    const isSamePlayer = rememberPlayer()
    const token = newToken || (await push.getToken())
    const isKnown = token === selectUserFCMToken(store.getState())
    if (!token || isKnown || !isSamePlayer()) return {error: null}
    await userService.updateFCMToken({token})
    // Written after the server's answer, so a token that failed to arrive doesn't count as known
    // and can be sent again.
    store.dispatch(setUserFCMToken({token}))
    return {error: null}
  } catch (failure) {
    return handleNetworkError(failure)
  }
}

/** Keeps the server informed of this device's push token, from the start of a screen. */
export function usePushNotifications(): void {
  const userService = useUserService()
  useEffect(() => {
    // Read when the effect runs, without subscribing: a screen that starts without a token neither
    // sends nor follows.
    if (!selectAccessToken(store.getState())) return
    start(updateToken(userService))
    return push.onTokenRefresh(token => start(updateToken(userService, token)))
  }, [userService])
}
