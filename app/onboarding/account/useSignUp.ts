import {joinedLeague, lostInvite} from '@app/leagues/join/leagueNotices'
import {store} from '@app/store'
import {resetInvite} from '@app/store/slices/invite'
import {fetchUser} from '@app/store/thunks/user'
import {openAccount, openedDetails} from '@platform/account/openAccount'
import {inTime} from '@platform/async/inTime'
import {useI18n} from '@services/i18n/useI18n'
import type {
  AccountCredentials,
  OnboardingFormState,
} from '@services/onboarding/form'
import {useOnboardingContext} from '@services/onboarding/OnboardingProvider'
import {type PopupContent, usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import {refusalOf} from '@services/shared/refusalOf'
import type {ServiceError} from '@services/shared/results'
import {useMutation} from '@tanstack/react-query'
import {useGetUserLocationCoordinates} from '../session/useGetUserLocationCoordinates'
import {isUnknownProviderAccount, useSignIn} from '../session/useSignIn'
import {ownerOf, signUpRequest} from './signUpRequest'

/** In milliseconds. The account is good without it. */
const LONGEST_PUSH_TOKEN = 1000

/** The league of the invite has no place left. */
const LEAGUE_FULL = 'usr.61'

/** Claimed, gone, or for a league that is gone, has begun or is full. */
const DEAD_INVITE = ['usr.38', 'usr.41', 'usr.39', 'usr.51', LEAGUE_FULL]

type SignUpOutcome = {
  /** Once the player has read why there is no account. */
  onError: (error: ServiceError) => void
  /** Once there is an account, whether or not its player can be signed in at once. */
  onSuccess?: () => void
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
  const userManager = managers.get('userManager')

  /** Asked once for each form: a question left unanswered takes some seconds. */
  const placeOf = async ({coordinates: known}: OnboardingFormState) => {
    if (known !== undefined) return known ?? undefined
    const coordinates = await getCoordinates()
    upsertField('coordinates', coordinates ?? null)
    return coordinates
  }

  const signUp = async ({form, signal}: Given): Promise<void> => {
    const credentials = credentialsOf(form)
    const owner = ownerOf(form)
    const asking = pushNotificationManager.getPushToken().catch(() => '')
    const fcmToken = await inTime(asking, LONGEST_PUSH_TOKEN, '')
    const coordinates = await placeOf(form)
    // Whoever went back in the meantime wants no account yet.
    if (signal.aborted) return

    let notice: PopupContent | undefined
    const earlier = openedDetails(form.openedAccount, owner)
    let isGreeted = !!earlier && !!form.openedAccount?.isCertain
    const greet = () => {
      if (!isGreeted) onSuccess()
      isGreeted = true
    }
    const send = async () =>
      refusalOf(
        await authenticationManager.signUp({
          ...signUpRequest(form, store.getState()),
          fcmToken,
          coordinates,
          clientSessionId: analyticsManager.getClientSessionId(),
        }),
      )
    const create = async () => {
      const {inviteId, groupName} = store.getState().invite
      const refusal = await send()
      const code = refusal?.errorCode ?? ''
      if (!inviteId || (refusal && !DEAD_INVITE.includes(code))) return refusal
      // It has led into its league, or never will.
      store.dispatch(resetInvite())
      if (code === LEAGUE_FULL) return refusal
      notice = (refusal ? lostInvite : joinedLeague)(i18nManager, groupName)
      return refusal && send()
    }
    const enter = async () => {
      const answer = await requestSession(credentials, coordinates)
      const {error} = answer
      if (error && isUnknownProviderAccount(credentials, error)) return error
      const refusal = refusalOf(answer)
      if (refusal || signal.aborted) return refusal
      greet()
      if (notice) togglePopup(true, notice)
      await takeSession(answer, credentials, signal)
    }

    const username = form.username ?? ''
    const {refusal, hasAccount} = await openAccount({
      owner,
      details: {username},
      opened: form.openedAccount,
      keepOpened(opened) {
        upsertField('openedAccount', opened)
        if (opened?.isCertain) greet()
      },
      signUp: create,
      signIn: enter,
      correct: async () => {
        const {error} = await userManager
          .patchUser({dataFields: {username}})
          .catch(() => ({error: {}}))
        if (error) togglePopup(true, i18nManager.getErrorMessage(error))
        await store.dispatch(fetchUser())
      },
      signal,
    })
    if (!refusal || signal.aborted) return
    togglePopup(true, {
      ...i18nManager.getErrorMessage(refusal),
      okPressed: hasAccount ? undefined : () => onError(refusal),
    })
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
