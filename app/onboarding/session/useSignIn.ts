import {res} from '@app/constants/res'
import {Subject} from '@app/lib/Subject'
import {supportChat} from '@platform/supportChat'
import type {
  AuthenticationCredentials,
  SessionResponse,
} from '@services/authentication/AuthenticationService'
import {useI18n} from '@services/i18n/useI18n'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {useManager} from '@services/registry/ManagersProvider'
import type {ServiceError} from '@services/shared/results'
import {useGetUserLocationCoordinates} from './useGetUserLocationCoordinates'

export type SignInInput = {
  emailAddress?: string | null
  password?: string | null
  /** Of an outside account, such as "google"; without it the password counts. */
  type?: string
  providerToken?: string | null
}

const ACCOUNT_NOT_FOUND = {
  title: 'Account Not Found',
  body: 'Please try logging in with a different method to proceed.',
  okButtonLabel: 'OK',
}

const authenticationOf = ({
  type,
  providerToken,
  emailAddress: email,
  password,
}: SignInInput): AuthenticationCredentials =>
  type
    ? {type, credentials: {providerToken}}
    : {type: res.Authentication.Password, credentials: {email, password}}

const isUnknownProviderAccount = (
  {type}: SignInInput,
  {errorCode, statusCode}: ServiceError,
) => !!type && !!errorCode && (statusCode === 404 || statusCode === 500)

/** The chat keeps its user, so on a shared phone the last one has to leave first. */
async function joinSupportChat(userId: string, email?: string | null) {
  try {
    await supportChat.logout()
    await supportChat.loginUser({userId, email: email ?? undefined})
  } catch {
    // Nobody should stay signed out for want of a chat.
  }
}

/** Opens a session. It rejects when no answer comes. */
export function useSignIn(onSuccess: () => unknown = () => {}) {
  const {togglePopup} = usePopupToggle()
  const {getCoordinates} = useGetUserLocationCoordinates()
  const i18nManager = useI18n()
  const analyticsManager = useManager({manager: 'analyticsManager'})
  const authenticationManager = useManager({manager: 'authenticationManager'})
  const deviceInfoManager = useManager({manager: 'deviceInfoManager'})
  const tokenManager = useManager({manager: 'tokenManager'})
  const userManager = useManager({manager: 'userManager'})

  const keep = async (
    {userId, refreshToken, accessToken}: Omit<SessionResponse, 'location'>,
    emailAddress: SignInInput['emailAddress'],
  ) => {
    await userManager.setUserId({userId})
    await tokenManager.setRefreshToken({token: refreshToken})
    await tokenManager.setAccessToken({token: accessToken})
    Subject.next(res.Events.tokenUpdate, {accessToken, refreshToken})
    await joinSupportChat(userId, emailAddress)
  }

  const signIn = async (input: SignInInput): Promise<void> => {
    const client = await deviceInfoManager.getDeviceInfo()
    const coordinates = await getCoordinates()
    const answer = await authenticationManager.signIn({
      authentication: authenticationOf(input),
      clientSessionId: analyticsManager.getClientSessionId(),
      client,
      locationServicesDenied: !coordinates,
      coordinates,
    })

    if (answer.error) {
      const popup = isUnknownProviderAccount(input, answer.error)
        ? ACCOUNT_NOT_FOUND
        : i18nManager.getErrorMessage(answer.error)
      togglePopup(true, popup)
      return
    }
    const {userId, refreshToken, accessToken} = answer
    if (!userId || !refreshToken || !accessToken) return
    await keep({userId, refreshToken, accessToken}, input.emailAddress)
    // Whoever waits for the sign-in stays busy until the app moves on.
    await onSuccess()
  }

  return {signIn}
}
