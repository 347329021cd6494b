import {GAUserProperty} from '@dfs/enums/analytics'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {GENERIC_FAILURE} from '@dfs/networking/failures'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {makeLatest, useLatest} from '@platform/async/latest'
import {start} from '@platform/async/start'
import {isIOS} from '@platform/device/os'
import {session} from '@platform/session'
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

/** A slow log-in must not replace the one that the player has begun after it. */
const latest = makeLatest()

export function useLogIn() {
  const authenticationService = useAuthenticationService()
  const analytics = useGoogleAnalyticsService()
  const appsflyerService = useAppsflyerService()
  // Whoever has gone back from the screen isn't signed in by it any more.
  const whileHere = useLatest()

  const [logIn, isLoading] = useAsyncCallback(
    async ({isFirstLogin, referral, ...fields}: LogIn) => {
      const {method} = fields
      const answer = await latest(() =>
        whileHere(() => authenticationService.logIn(logInCredentials(fields))),
      )
      if (!answer) return {error: null}
      if (!(await session.enter(answer))) {
        throw new NetworkingError(GENERIC_FAILURE)
      }

      // The player is in; a vendor that fails to hear of it changes nothing.
      start(analytics.login({userId: answer.userId, method}))
      LibrarySetup.getInstance().navigation().goToLobby()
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
    [authenticationService, analytics, appsflyerService, whileHere],
  )
  return {logIn, isLoading}
}
