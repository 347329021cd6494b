import type {Persistor} from '@platform/persistence'
import {session} from '@platform/session'
import type {Batch} from '@platform/store/batching'
import {readClaims} from '@platform/tokens/claims'
import type {Store} from '@reduxjs/toolkit'
import {resetAllStateAction} from './resetAllState'
import {type FantasyTokens, setTokens, setUserId} from './slices/authentication'
import {resetRegistration} from './slices/registration'
import {forgetXpoint} from './slices/ui'

/**
 * The library is signed in as the whole app is, whatever its saved copy says, and
 * holds nothing of the player before.
 */
export function followSession(
  store: Store<{authentication: FantasyTokens}>,
  persistor: Persistor,
  batch: Batch,
): void {
  function follow(): void {
    if (!session.isRead() || !persistor.isBootstrapped()) return
    const now = session.now()
    const {accessToken, userId} = store.getState().authentication
    const before = userId ?? readClaims(accessToken)?.uid ?? accessToken
    batch(() => {
      if (before && before !== now?.userId) {
        store.dispatch(resetAllStateAction())
      }
      if (!now) return
      if (!before) {
        // Somebody else may have begun it, and left this device.
        store.dispatch(resetRegistration())
        store.dispatch(forgetXpoint())
      }
      store.dispatch(setTokens(now))
      store.dispatch(setUserId(now))
    })
  }
  session.onChange(follow)
  persistor.subscribe(follow)
}
