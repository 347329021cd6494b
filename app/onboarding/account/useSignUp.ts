import {store} from '@app/store'
import {resetInvite} from '@app/store/slices/invite'
import {useI18n} from '@services/i18n/useI18n'
import type {
  AccountCredentials,
  OnboardingFormState,
} from '@services/onboarding/form'
import {useOnboardingContext} from '@services/onboarding/OnboardingProvider'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import type {ServiceError} from '@services/shared/results'
import {useMutation} from '@tanstack/react-query'
import isEqual from 'lodash/isEqual'
import {useGetUserLocationCoordinates} from '../session/useGetUserLocationCoordinates'
import {useSignIn} from '../session/useSignIn'
import {signUpRequest} from './signUpRequest'

/** The league of the invite has no place left. */
const LEAGUE_FULL = 'usr.61'

type SignUpOutcome = {
  /** Once the player has read why there is no account. */
  onError: (error: ServiceError) => void
  /** There is an account, opened now or by an earlier press. */
  onSuccess?: (isNew: boolean) => unknown
}

type Given = {form: OnboardingFormState; signal: AbortSignal}

const credentialsOf = ({
  emailAddress,
  password,
  type,
  providerToken,
}: OnboardingFormState): AccountCredentials => ({
  emailAddress,
  password,
  type,
  providerToken,
})

/** Opens an account from the whole form and signs in with it. */
export function useSignUp({onError, onSuccess = () => {}}: SignUpOutcome) {
  const i18nManager = useI18n()
  const {togglePopup} = usePopupToggle()
  const {upsertField} = useOnboardingContext()
  const {getCoordinates} = useGetUserLocationCoordinates()
  const {requestSession, takeSession} = useSignIn()
  const analyticsManager = managers.get('analyticsManager')
  const authenticationManager = managers.get('authenticationManager')
  const pushNotificationManager = managers.get('pushNotificationManager')

  /** Asked once for each form: a question left unanswered takes some seconds. */
  const placeOf = async ({coordinates: known}: OnboardingFormState) => {
    if (known !== undefined) return known ?? undefined
    const coordinates = await getCoordinates()
    upsertField('coordinates', coordinates ?? null)
    return coordinates
  }

  const refuse = (error: ServiceError, signal: AbortSignal) => {
    const {errorCode} = error
    if (errorCode === LEAGUE_FULL) store.dispatch(resetInvite())
    if (signal.aborted) return
    togglePopup(true, {
      ...i18nManager.getErrorMessage(error),
      // Without a code it was the server's trouble: what was typed may stay.
      okPressed: errorCode ? () => onError(error) : undefined,
    })
  }

  /**
   * Signs in with the account that an earlier press has opened. False when there is
   * none, and the player still has to sign up.
   */
  const resume = async ({form, signal}: Given): Promise<boolean> => {
    const {openedAccount} = form
    const credentials = credentialsOf(form)
    if (!isEqual(openedAccount?.credentials, credentials)) return false
    const coordinates = await placeOf(form)
    if (signal.aborted) return true
    const session = await requestSession(credentials, coordinates)
    if (session.error?.errorCode && !openedAccount?.isCertain) return false
    await takeSession(session, credentials, signal)
    if (!signal.aborted) await onSuccess(false)
    return true
  }

  const signUp = async ({form, signal}: Given) => {
    const credentials = credentialsOf(form)
    const fcmToken = await pushNotificationManager.getPushToken()
    const coordinates = await placeOf(form)
    // Whoever went back in the meantime wants no account yet.
    if (signal.aborted) return
    // From here on there may be one, whether an answer comes or not.
    upsertField('openedAccount', {credentials, isCertain: false})
    const answer = await authenticationManager.signUp({
      ...signUpRequest(form, store.getState()),
      fcmToken,
      coordinates,
      clientSessionId: analyticsManager.getClientSessionId(),
    })
    if (answer.error) {
      if (answer.error.errorCode) upsertField('openedAccount', undefined)
      refuse(answer.error, signal)
      return answer
    }
    upsertField('openedAccount', {credentials, isCertain: true})
    // It has led into its league.
    store.dispatch(resetInvite())
    if (signal.aborted) return answer
    const session = await requestSession(credentials, coordinates)
    await takeSession(session, credentials, signal)
    if (!signal.aborted) await onSuccess(true)
    return answer
  }

  const {mutateAsync, isPending, isIdle, isSuccess, data, reset} = useMutation({
    mutationFn: signUp,
    // The form holds a password: nothing is kept of it.
    gcTime: 0,
    networkMode: 'always',
  })
  return {
    signUp: mutateAsync,
    resume,
    isLoading: isPending,
    isIdle,
    isSuccess,
    data,
    reset,
  }
}
