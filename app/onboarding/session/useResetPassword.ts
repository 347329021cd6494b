import {useI18n} from '@services/i18n/useI18n'
import type {OnboardingFormState} from '@services/onboarding/form'
import {usePopupToggle} from '@services/popup/PopupProvider'
import {managers} from '@services/registry/managers'
import {useSignIn} from './useSignIn'

/**
 * Sets a new password with the code of an e-mail, then signs in with it. It rejects when
 * no answer comes.
 */
export function useResetPassword() {
  const i18n = useI18n()
  const {togglePopup} = usePopupToggle()
  const {signIn, requestSession, takeSession} = useSignIn()

  const resetPassword = async (
    {code = '', emailAddress, newPassword}: OnboardingFormState,
    signal: AbortSignal,
  ): Promise<void> => {
    const input = {emailAddress, password: newPassword ?? undefined}
    const {error} = await managers
      .get('authenticationManager')
      .resetPassword({code, emailAddress, password: newPassword})
    if (signal.aborted) return
    if (!error) {
      await signIn(input, signal)
      return
    }
    // A code is good for one use, which a lost attempt may have made.
    const answer = await requestSession(input, undefined)
    if (!answer.error) await takeSession(answer, input, signal)
    else if (!signal.aborted) togglePopup(true, i18n.getErrorMessage(error))
  }
  return {resetPassword}
}
