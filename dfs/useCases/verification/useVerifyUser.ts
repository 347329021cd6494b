/*
 * Sends the identity details to the server and notes the outcome in the store and in analytics. A
 * failure is thrown on, so that useAsyncCallback makes it the error the caller gets.
 */
import {rememberPlayer} from '@dfs/services/signedInUser'
import type {IdentityDetails} from '@dfs/services/UserService'
import {useAppDispatch} from '@dfs/store'
import {
  setHasAttemptedToVerify,
  setVerificationStatus,
} from '@dfs/store/slices/user'
import {start} from '@platform/async/start'
import {useAsyncCallback} from '../useAsyncCallback'
import {useGoogleAnalyticsService, useUserService} from '../useService'

export function useVerifyUser() {
  const userService = useUserService()
  const analytics = useGoogleAnalyticsService()
  const dispatch = useAppDispatch()

  const [verifyUser, isLoading] = useAsyncCallback(
    async (details: IdentityDetails) => {
      // Has to come before the request, while the player who asks is still the one signed in.
      const isSamePlayer = rememberPlayer()
      try {
        await userService.verifyUser(details)
      } catch (failure) {
        if (isSamePlayer()) dispatch(setHasAttemptedToVerify())
        // Not awaited: a log that hangs or fails neither delays nor replaces the failure itself.
        start(analytics.logVerificationAttempt(false))
        throw failure
      }
      dispatch(setVerificationStatus({verificationStatus: true}))
      start(analytics.logVerificationAttempt(true))
      return {success: true, error: null}
    },
    [userService, analytics, dispatch],
  )
  return {verifyUser, isLoading}
}
