import {persistor, resetAllStateAction, store} from '@app/store'
import {clearTokens, setOldTokens} from '@app/store/slices/authentication'
import {forgetPlayer, saveNow} from '@dfs/store/host'
import {inTime} from '@platform/async/inTime'
import {start} from '@platform/async/start'
import {eventLogger} from '@platform/eventLogger'
import {links} from '@platform/links'
import {managers} from '@services/registry/managers'
import {QueryKeys} from '@services/shared/enums'
import {useQueryClient} from '@tanstack/react-query'
import {useCallback} from 'react'
import {StatusBar} from 'react-native'

const LONGEST_STEP_MS = 3000

/** The player wants to leave: a step that fails holds none of the others up. */
async function goOnAfter(step: Promise<unknown>): Promise<void> {
  await inTime(step, LONGEST_STEP_MS, undefined).catch(eventLogger.error)
}

/** Signs the player out of both sides of the app. It always gets to its end. */
export function useSignOut() {
  const queryClient = useQueryClient()
  const analyticsManager = managers.get('analyticsManager')
  const logOutManager = managers.get('logOutManager')
  const networkingManager = managers.get('networkingManager')
  const storageManager = managers.get('storageManager')
  const tokenManager = managers.get('tokenManager')

  const signOut = useCallback(
    async (
      /** The stores are empty; only the saved copies aren't yet. */
      onReset?: () => void,
    ): Promise<void> => {
      await goOnAfter(storageManager.removeItem({key: QueryKeys.userId}))
      await goOnAfter(logOutManager.logOut())
      await goOnAfter(networkingManager.logOut())
      // Before the tokens go: whoever misses them looks for these.
      store.dispatch(clearTokens())
      store.dispatch(setOldTokens({}))
      const removals = [
        tokenManager.resetAccessToken(),
        tokenManager.resetRefreshToken(),
      ]
      // From here on the tokens count for nobody, and nothing is told in the
      // player's name.
      analyticsManager.endSession()
      analyticsManager.setHeartbeat({userId: null})
      await goOnAfter(Promise.all(removals))
      // Before the screens for signed-out players come, which listen too.
      links.stopListening()

      // Only the tokens are waited for: without a network the rest takes for ever.
      start(queryClient.invalidateQueries())
      await queryClient.refetchQueries({queryKey: [QueryKeys.accessToken]})

      store.dispatch(resetAllStateAction())
      forgetPlayer()
      onReset?.()
      await goOnAfter(Promise.all([persistor.flush(), saveNow()]))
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

  return {signOut}
}
