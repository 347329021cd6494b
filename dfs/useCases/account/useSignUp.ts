import {isCodeRefused} from '@dfs/account/isCodeRefused'
import {ErrorCodesEnum} from '@dfs/enums/errorCodes'
import {AuthenticationMethods} from '@dfs/enums/users'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {tellError} from '@dfs/errors/tellError'
import {store} from '@dfs/store'
import {
  type Registration,
  setOpenedAccount,
} from '@dfs/store/slices/registration'
import {openAccount} from '@platform/account/openAccount'
import {start} from '@platform/async/start'
import {branch} from '@platform/branch'
import {wasRefused} from '@platform/http/refusals'
import pickBy from 'lodash/pickBy'
import {autoConsentToPushNotifications} from '../device/permissions'
import {useAsyncCallback} from '../useAsyncCallback'
import {
  useAuthenticationService,
  useGoogleAnalyticsService,
} from '../useService'
import {ownerOf, signUpFields} from './signUpFields'
import {type ReferralAttribution, useLogIn} from './useLogIn'
import {useUpdateEmail} from './useUpdateEmail'
import {useUpdateUsername} from './useUpdateUsername'

type SignUp = {
  /** Leaves the typed address out, for a player who doesn't want to give one. */
  ignoreEmail?: boolean
  username?: string
  referral?: ReferralAttribution
  /** Whoever has gone back to the form isn't signed in any more. */
  signal?: AbortSignal
}

/**
 * What the server refused, or nothing. A code tells nothing of the account behind it. That a
 * provider's player has none may come as the server's own failure.
 */
async function refusalOf(
  work: () => Promise<unknown>,
): Promise<NetworkingError | undefined> {
  try {
    await work()
  } catch (failure) {
    if (!(failure instanceof NetworkingError)) throw failure
    const isNobody = failure.errorCode === ErrorCodesEnum.USER_NOT_FOUND
    if (isCodeRefused(failure) || !(isNobody || wasRefused(failure))) {
      throw failure
    }
    return failure
  }
}

function attributionOf({referredBy, campaign, channel}: Registration) {
  return {referredBy, campaign, channel}
}

/**
 * Opens an account with what the onboarding has collected, and signs in. After a failure
 * half-way the next call goes on with the account that is there.
 */
export function useSignUp() {
  const authenticationService = useAuthenticationService()
  const analytics = useGoogleAnalyticsService()
  const {logIn} = useLogIn()
  const {updateEmail} = useUpdateEmail()
  const {updateUsername} = useUpdateUsername()

  const [signUp, isLoading] = useAsyncCallback(
    async ({ignoreEmail, referral, signal, ...given}: SignUp = {}) => {
      const {registration} = store.getState()
      const {method = ''} = registration
      const username = given.username ?? registration.username ?? ''
      const emailAddress = ignoreEmail ? undefined : registration.email
      const fields = signUpFields(registration)
      const attribution = referral ?? attributionOf(registration)

      const create = async () => {
        await authenticationService.signUp({
          authentication: fields.authentication,
          username,
          emailAddress,
          // Whoever lacks it is greeted by the golf app as a player of earlier seasons.
          details: {ftue: 'ftueTrueNewUserTrue'},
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
      }
      const enter = async () => {
        const {error} = await logIn({
          ...fields.logIn,
          isFirstLogin: true,
          referral: attribution,
        })
        if (error) throw error
      }

      const {refusal} = await openAccount({
        owner: ownerOf(registration),
        details: {username, emailAddress},
        opened: registration.openedAccount,
        keepOpened: openedAccount =>
          store.dispatch(setOpenedAccount({openedAccount})),
        signUp: () => refusalOf(create),
        signIn: () => refusalOf(enter),
        correct: async earlier => {
          const tell = ({error}: {error: Error | null}) =>
            error && tellError(error)
          if (username !== earlier.username) {
            tell(await updateUsername(username))
          }
          if (emailAddress && emailAddress !== earlier.emailAddress) {
            tell(await updateEmail(emailAddress))
          }
        },
        signal,
      })
      if (refusal) throw refusal
      return {success: true, error: null}
    },
    [authenticationService, analytics, logIn, updateEmail, updateUsername],
  )
  return {signUp, isLoading}
}
