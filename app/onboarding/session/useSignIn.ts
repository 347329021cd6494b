import {session} from '@platform/session'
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

/** The server calls this a failure of its own, or says that there is none. */
export const isUnknownProviderAccount = (
  {type}: SignInInput,
  {errorCode, statusCode}: ServiceError,
) => !!type && !!errorCode && (statusCode === 404 || statusCode === 500)

/** Opens a session. It rejects when no answer comes. */
export function useSignIn() {
  const {togglePopup} = usePopupToggle()
  const {getCoordinates} = useGetUserLocationCoordinates()
  const i18nManager = useI18n()
  const analyticsManager = managers.get('analyticsManager')
  const authenticationManager = managers.get('authenticationManager')
  const deviceInfoManager = managers.get('deviceInfoManager')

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

  /** Signs the player in, which leads out of the onboarding, or says why not. */
  const takeSession = async (
    answer: GolfServiceResult<SessionResponse>,
    input: SignInInput,
    signal: AbortSignal,
  ): Promise<void> => {
    if (signal.aborted) return
    if (!answer.error) {
      if (await session.enter(answer)) return
      throw new Error('The answer holds no session')
    }
    const popup = isUnknownProviderAccount(input, answer.error)
      ? {
          title: i18nManager.t('notices.accountNotFound.title'),
          body: i18nManager.t('notices.accountNotFound.body'),
          okButtonLabel: i18nManager.t('words.ok'),
        }
      : i18nManager.getErrorMessage(answer.error)
    togglePopup(true, popup)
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
