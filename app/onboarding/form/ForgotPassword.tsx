/*
 * Requests a password reset for an address held in the shared onboarding form, which starts out as
 * the one passed along from sign-in. Submitting closes the keyboard, checks the address and runs
 * the request through attempt, which supplies the signal. The request is given two callbacks: one
 * clears the form and returns to the first screen of the stack, the other only clears the form.
 */
import {keyboard} from '@platform/keyboard'
import {useRequestResetPassword} from '@services/account/useRequestResetPassword'
import {useI18n} from '@services/i18n/useI18n'
import {useOnboardingContext} from '@services/onboarding/OnboardingProvider'
import {useEffect} from 'react'
import {FormScreen} from '../kit/FormScreen'
import type {OnboardingScreen} from '../routes'
import {useAttempt} from '../session/useAttempt'
import {FormField} from './FormField'
import {useValidateInput} from './useValidateInput'

/** Has an e-mail sent whose link leads to a new password. */
export function ForgotPassword({
  navigation,
  route,
}: OnboardingScreen<'OnboardingForgotPassword'>) {
  const signInEmail = route.params?.signInEmail
  const i18n = useI18n()
  const {state, upsertField, clearFields} = useOnboardingContext()
  const {requestResetPassword} = useRequestResetPassword()
  const {validateRequestResetPassword} = useValidateInput()
  const {attempt} = useAttempt()

  // Without an address from sign-in this writes null, which drops one left from an earlier visit.
  // upsertField has to stay the same function between renders, or the effect would run again and
  // overwrite what is being typed.
  useEffect(
    () => upsertField('resetPasswordEmailAddress', signInEmail ?? null),
    [signInEmail, upsertField],
  )
  // A refused request empties the form; what the field shows is what is sent.
  const resetPasswordEmailAddress =
    state.resetPasswordEmailAddress ?? signInEmail ?? null

  const submit = () => {
    keyboard.dismiss()
    // The state can hold null while the field shows the address from sign-in. The copy carries the
    // shown one, so the check and the request both work on it.
    const form = {...state, resetPasswordEmailAddress}
    if (!validateRequestResetPassword(form)) return
    const backToStart = () => {
      clearFields()
      navigation.popToTop()
    }
    attempt(signal =>
      requestResetPassword(form, backToStart, clearFields, signal),
    )
  }

  return (
    <FormScreen
      gap={0.15}
      submitText={i18n.t('onboarding.linkFlow.continueButton')}
      onSubmit={submit}
    >
      <FormField
        name="resetPasswordEmailAddress"
        kind="email"
        placeholder={i18n.t('onboarding.signIn.enterEmail')}
        value={resetPasswordEmailAddress ?? ''}
        onSubmitEditing={submit}
      />
    </FormScreen>
  )
}
