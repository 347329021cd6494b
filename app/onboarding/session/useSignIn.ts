import {res} from '@app/constants/res'
import {Subject} from '@app/lib/Subject'
import {start} from '@platform/async/start'
import {supportChat} from '@platform/supportChat'
import type {SessionResponse} from '@services/authentication/AuthenticationService'
import {useI18n} from '@services/i18n/useI18n'
import type {AccountCredentials} from '@services/onboarding/form'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import type {Coordinates} from '@services/shared/records'
import type {GolfServiceResult, ServiceError} from '@services/shared/results'
import {chooseAuthentication} from '../account/signUpRequest'
import {useGetUserLocationCoordinates} from './useGetUserLocationCoordinates'

type SignInInput = Partial<AccountCredentials>

const isUnknownProviderAccount = (
  {type}: SignInInput,
  {errorCode, statusCode}: ServiceError,
) => !!type && !!errorCode && (statusCode === 404 || statusCode === 500)

/** The chat keeps its user, so on a shared phone the last one has to leave first. */
async function joinSupportChat(userId: string, email?: string | null) {
  await supportChat.logout()
  await supportChat.loginUser({userId, email: email ?? undefined})
}

/** Opens a session. It rejects when no answer comes. */
export function useSignIn(onSuccess: () => unknown = () => {}) {
  const {togglePopup} = usePopupToggle()
  const {getCoordinates} = useGetUserLocationCoordinates()
  const i18nManager = useI18n()
  const analyticsManager = managers.get('analyticsManager')
  const authenticationManager = managers.get('authenticationManager')
  const deviceInfoManager = managers.get('deviceInfoManager')
  const tokenManager = managers.get('tokenManager')
  const userManager = managers.get('userManager')

  const requestSession = async (
    input: SignInInput,
    coordinates: Coordinates | undefined,
  ) =>
    authenticationManager.signIn({
      authentication: chooseAuthentication(input),
      clientSessionId: analyticsManager.getClientSessionId(),
      client: await deviceInfoManager.getDeviceInfo(),
      locationServicesDenied: !coordinates,
      coordinates,
    })

  /** Signs the player in, or says why not. */
  const takeSession = async (
    answer: GolfServiceResult<SessionResponse>,
    input: SignInInput,
    signal: AbortSignal,
  ): Promise<void> => {
    if (signal.aborted) return
    if (answer.error) {
      const popup = isUnknownProviderAccount(input, answer.error)
        ? {
            title: i18nManager.t('notices.accountNotFound.title'),
            body: i18nManager.t('notices.accountNotFound.body'),
            okButtonLabel: i18nManager.t('words.ok'),
          }
        : i18nManager.getErrorMessage(answer.error)
      togglePopup(true, popup)
      return
    }
    const {userId, refreshToken, accessToken} = answer
    if (!userId || !refreshToken || !accessToken) return
    await userManager.setUserId({userId})
    if (signal.aborted) return
    // Both at once: half of one player's session and half of another's is none.
    await Promise.all([
      tokenManager.setRefreshToken({token: refreshToken}),
      tokenManager.setAccessToken({token: accessToken}),
    ])
    Subject.next(res.Events.tokenUpdate, {accessToken, refreshToken})
    // Nobody should stay signed out for want of a chat.
    start(joinSupportChat(userId, input.emailAddress))
    // Whoever waits for the sign-in stays busy until the app moves on.
    await onSuccess()
  }

  const signIn = async (
    input: SignInInput,
    signal: AbortSignal,
  ): Promise<void> => {
    const coordinates = await getCoordinates()
    if (signal.aborted) return
    await takeSession(await requestSession(input, coordinates), input, signal)
  }

  return {signIn, requestSession, takeSession}
}
