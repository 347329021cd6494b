import {crashlyticsSetUserIdAndLoginStatus} from '@dfs/errors/failures'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {resetAllStateAction, useAppDispatch} from '@dfs/store'
import {start} from '@platform/async/start'
import {branch} from '@platform/branch'
import {supportChat} from '@platform/supportChat'
import {useCallback} from 'react'
import {useAppsflyerService, useGoogleAnalyticsService} from '../useService'

export function useLogOut() {
  const analytics = useGoogleAnalyticsService()
  const appsflyerService = useAppsflyerService()
  const dispatch = useAppDispatch()

  const logOut = useCallback(async (): Promise<void> => {
    // A vendor that fails must not keep the player signed in.
    start(() => supportChat.logout())
    start(() => crashlyticsSetUserIdAndLoginStatus(null))
    start(() => analytics.logout())
    start(() => branch.logout())
    start(() => appsflyerService.clearUserId())
    dispatch(resetAllStateAction())
    LibrarySetup.getInstance().navigation().setOnboardingRoot()
  }, [analytics, appsflyerService, dispatch])

  return {logOut}
}
