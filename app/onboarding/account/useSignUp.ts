import {store} from '@app/store'
import {resetInvite} from '@app/store/slices/invite'
import {useI18n} from '@services/i18n/useI18n'
import type {OnboardingFormState} from '@services/onboarding/form'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {useManager} from '@services/registry/ManagersProvider'
import type {ServiceError} from '@services/shared/results'
import {useMutation} from '@tanstack/react-query'
import {useGetUserLocationCoordinates} from '../session/useGetUserLocationCoordinates'
import {useSignIn} from '../session/useSignIn'
import {signUpRequest} from './signUpRequest'

/** The league of the invite has no place left. */
const LEAGUE_FULL = 'usr.61'

type SignUpOutcome = {
  /** Once the player has read why there is no account. */
  onError: () => void
  /** There is an account, and its player was signed in. */
  onSuccess?: () => unknown
}

/** Opens an account from the whole form and signs in with it. */
export function useSignUp({onError, onSuccess = () => {}}: SignUpOutcome) {
  const i18nManager = useI18n()
  const {togglePopup} = usePopupToggle()
  const {getCoordinates} = useGetUserLocationCoordinates()
  const {signIn} = useSignIn()
  const analyticsManager = useManager({manager: 'analyticsManager'})
  const authenticationManager = useManager({manager: 'authenticationManager'})
  const pushNotificationManager = useManager({
    manager: 'pushNotificationManager',
  })

  const refuse = (error: ServiceError) => {
    const {errorCode} = error
    if (errorCode === LEAGUE_FULL) store.dispatch(resetInvite())
    togglePopup(true, {
      ...i18nManager.getErrorMessage(error),
      // Without a code it was the server's trouble: what was typed may stay.
      okPressed: errorCode ? onError : undefined,
    })
  }

  const signUp = async (form: OnboardingFormState) => {
    const fcmToken = await pushNotificationManager.getPushToken()
    const coordinates = await getCoordinates()
    const answer = await authenticationManager.signUp({
      ...signUpRequest(form, store.getState()),
      fcmToken,
      coordinates,
      clientSessionId: analyticsManager.getClientSessionId(),
    })
    if (answer.error) refuse(answer.error)
    else {
      const {emailAddress, password, type, providerToken} = form
      await signIn({emailAddress, password, type, providerToken})
      await onSuccess()
    }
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
    isLoading: isPending,
    isIdle,
    isSuccess,
    data,
    reset,
  }
}
