import {GAUserProperty} from '@dfs/enums/analytics'
import {crashlyticsSetUserIdAndLoginStatus} from '@dfs/errors/failures'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {batch, setTokens, setUserId, useAppDispatch} from '@dfs/store'
import {resetRegistration} from '@dfs/store/slices/registration'
import {start} from '@platform/async/start'
import {isIOS} from '@platform/device/os'
import {supportChat} from '@platform/supportChat'
import {useCallback} from 'react'
import {getAppTrackingStatus} from '../device/permissions'
import {useAsyncCallback} from '../useAsyncCallback'
import {
  useAppsflyerService,
  useAuthenticationService,
  useGoogleAnalyticsService,
} from '../useService'
import {type LogInFields, logInCredentials} from './logInCredentials'

export type ReferralAttribution = {
  referredBy?: string | null
  campaign?: string | null
  channel?: string | null
}

type LogIn = LogInFields & {
  /** Right after signing up. */
  isFirstLogin?: boolean
  referral?: ReferralAttribution
}

export function useLogIn() {
  const authenticationService = useAuthenticationService()
  const analytics = useGoogleAnalyticsService()
  const appsflyerService = useAppsflyerService()
  const dispatch = useAppDispatch()

  const [logIn, isLoading] = useAsyncCallback(
    useCallback(
      async ({isFirstLogin, referral, ...fields}: LogIn) => {
        const {method} = fields
        const {accessToken, refreshToken, userId} =
          await authenticationService.logIn(logInCredentials(fields))
        batch(() => {
          dispatch(setTokens({accessToken, refreshToken}))
          dispatch(setUserId({userId}))
          dispatch(resetRegistration())
        })

        // The player is in; a vendor that fails to hear of it changes nothing.
        start(analytics.login({userId, method}))
        start(supportChat.loginUser({userId}))
        start(() => crashlyticsSetUserIdAndLoginStatus(userId))
        LibrarySetup.getInstance().navigation().goToLobby()
        start(() => appsflyerService.setUserId(userId))
        if (isIOS) {
          start(async () =>
            analytics.setUserProperty(
              GAUserProperty.APP_TRACKING_STATUS,
              await getAppTrackingStatus(),
            ),
          )
        }
        if (isFirstLogin) {
          start(appsflyerService.logSignUp({method, ...referral}))
        }
        return {success: true, error: null}
      },
      [authenticationService, analytics, appsflyerService, dispatch],
    ),
  )
  return {logIn, isLoading}
}
