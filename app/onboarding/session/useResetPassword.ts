import {sendCode} from '@platform/account/usedCodes'
import {useI18n} from '@services/i18n/useI18n'
import type {OnboardingFormState} from '@services/onboarding/form'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import {refusalOf} from '@services/shared/refusalOf'
import {useGetUserLocationCoordinates} from './useGetUserLocationCoordinates'
import {useSignIn} from './useSignIn'

/**
 * Sets a new password with the code of an e-mail, then signs in with it. It rejects when
 * no answer comes.
 */
export function useResetPassword() {
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  const {getCoordinates} = useGetUserLocationCoordinates()
  const {signIn, requestSession, takeSession} = useSignIn()

  const resetPassword = async (
    {code = '', emailAddress, newPassword}: OnboardingFormState,
    signal: AbortSignal,
  ): Promise<void> => {
    const input = {emailAddress, password: newPassword ?? undefined}
    const {refusal, mayBeDone} = await sendCode(code, async () =>
      refusalOf(
        await managers
          .get('authenticationManager')
          .resetPassword({code, emailAddress, password: newPassword}),
      ),
    )
    if (signal.aborted) return
    if (!refusal) {
      await signIn(input, signal)
      return
    }
    const answer =
      mayBeDone && (await requestSession(input, await getCoordinates()))
    if (answer && !answer.error) await takeSession(answer, input, signal)
    else if (!signal.aborted) togglePopup(true, i18n.getErrorMessage(refusal))
  }
  return {resetPassword}
}
