import {persistor, resetAllStateAction, store} from '@app/store'
import {clearTokens, setOldTokens} from '@app/store/slices/authentication'
import {
  persistor as fantasyPersistor,
  store as fantasyStore,
  resetAllStateAction as resetFantasyAction,
} from '@dfs/store'
import {start} from '@platform/async/start'
import {links} from '@platform/links'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {useManager} from '@services/registry/ManagersProvider'
import {QueryKeys} from '@services/shared/enums'
import {useQueryClient} from '@tanstack/react-query'
import {useCallback} from 'react'
import {StatusBar} from 'react-native'

/** A token that stays on the device signs its player in again at the next launch. */
function requireRemoved(isRemoved: boolean): void {
  if (!isRemoved) throw new Error('A token could not be removed')
}

/** Signs the player out of both sides of the app. */
export function useSignOut() {
  const queryClient = useQueryClient()
  const i18nManager = useI18n()
  const {togglePopup} = usePopupToggle()
  const analyticsManager = useManager({manager: 'analyticsManager'})
  const logOutManager = useManager({manager: 'logOutManager'})
  const networkingManager = useManager({manager: 'networkingManager'})
  const storageManager = useManager({manager: 'storageManager'})
  const tokenManager = useManager({manager: 'tokenManager'})

  const run = useCallback(
    async (onReset?: () => void) => {
      await storageManager.removeItem({key: QueryKeys.userId})
      await logOutManager.logOut()
      await networkingManager.logOut()
      // Before the tokens go: whoever misses them looks for these.
      store.dispatch(clearTokens())
      store.dispatch(setOldTokens({}))
      requireRemoved(await tokenManager.resetAccessToken())
      requireRemoved(await tokenManager.resetRefreshToken())
      // Or it would go on in the name of the player who has left.
      analyticsManager.setHeartbeat({userId: null})
      // Before the screens for signed-out players come, which listen too.
      links.stopListening()

      // Only the tokens are waited for: without a network the rest takes for ever.
      start(queryClient.invalidateQueries())
      await queryClient.refetchQueries({queryKey: [QueryKeys.accessToken]})

      store.dispatch(resetAllStateAction())
      fantasyStore.dispatch(resetFantasyAction())
      onReset?.()
      await Promise.all([persistor.flush(), fantasyPersistor.flush()])
      StatusBar.setBarStyle('light-content')
    },
    [
      queryClient,
      analyticsManager,
      logOutManager,
      networkingManager,
      storageManager,
      tokenManager,
    ],
  )

  /** Tells the player when it fails, and rejects. */
  const signOut = useCallback(
    async (
      /** The stores are empty; only the saved copies aren't yet. */
      onReset?: () => void,
    ): Promise<void> => {
      try {
        await run(onReset)
      } catch (error) {
        togglePopup(true, i18nManager.getErrorMessage({}))
        throw error
      }
    },
    [run, togglePopup, i18nManager],
  )

  return {signOut}
}
