import {AuthenticationMethods} from '@dfs/enums/users'
import {store} from '@dfs/store'
import type {Registration} from '@dfs/store/slices/registration'
import {start} from '@platform/async/start'
import {branch} from '@platform/branch'
import pickBy from 'lodash/pickBy'
import {useCallback} from 'react'
import {autoConsentToPushNotifications} from '../device/permissions'
import {useAsyncCallback} from '../useAsyncCallback'
import {
  useAuthenticationService,
  useGoogleAnalyticsService,
} from '../useService'
import {signUpFields} from './signUpFields'
import {type ReferralAttribution, useLogIn} from './useLogIn'

type SignUp = {
  /** Leaves the typed address out, for a player who doesn't want to give one. */
  ignoreEmail?: boolean
  username?: string
  referral?: ReferralAttribution
}

function attributionOf({referredBy, campaign, channel}: Registration) {
  return {referredBy, campaign, channel}
}

/** Opens an account with what the onboarding has collected, and signs in. */
export function useSignUp() {
  const authenticationService = useAuthenticationService()
  const analytics = useGoogleAnalyticsService()
  const {logIn} = useLogIn()

  const [signUp, isLoading] = useAsyncCallback(
    useCallback(
      async ({ignoreEmail, username, referral}: SignUp = {}) => {
        const {registration} = store.getState()
        const {method = ''} = registration
        const fields = signUpFields(registration)
        const attribution = referral ?? attributionOf(registration)

        await authenticationService.signUp({
          authentication: fields.authentication,
          username: username ?? registration.username ?? '',
          emailAddress: ignoreEmail ? undefined : registration.email,
          eventInfo: {referral: attribution},
          consent: {
            marketingPush: autoConsentToPushNotifications() || undefined,
            marketingPhone:
              method === AuthenticationMethods.PHONE
                ? registration.marketingPhoneConsent
                : undefined,
          },
        })

        start(analytics.logSignUp(method))
        start(
          branch.logCompleteRegistration({
            description: 'Sign Up',
            customData: pickBy(
              {method, ...attributionOf(registration)},
              value => !!value,
            ) as Record<string, string>,
          }),
        )
        return logIn({
          ...fields.logIn,
          isFirstLogin: true,
          referral: attribution,
        })
      },
      [authenticationService, analytics, logIn],
    ),
  )
  return {signUp, isLoading}
}
