/*
 * Sets a new password for the account named in the route's parameters. Code and address are copied
 * from the route into the shared onboarding form, into which the two password fields write as
 * well. Submitting checks that form and hands all of it to resetPassword within attempt. The
 * message about the password waits until its field is left, while the one about the repetition
 * follows each letter.
 */
import {Text, type TextInputElement} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import {useOnboardingContext} from '@services/onboarding/OnboardingProvider'
import {validatePassword} from '@services/onboarding/validators'
import {useEffect, useRef} from 'react'
import {commonStyles} from '../kit/commonStyles'
import {FormScreen} from '../kit/FormScreen'
import type {OnboardingScreen} from '../routes'
import {useAttempt} from '../session/useAttempt'
import {useResetPassword} from '../session/useResetPassword'
import {FormField} from './FormField'
import {useValidateInput} from './useValidateInput'

const TEXTS = 'onboarding.validation'

/** Opened by the link of the e-mail: a new password, then straight into the app. */
export function ResetPassword({route}: OnboardingScreen<'ResetPassword'>) {
  const {params} = route
  const i18n = useI18n()
  const {state, upsertField} = useOnboardingContext()
  const {newPassword, newPasswordConfirm} = state
  const {resetPassword} = useResetPassword()
  const {validateResetPassword} = useValidateInput()
  const {isBusy, attempt} = useAttempt()
  // The first field moves the focus here through its own onSubmitEditing and not through `next`.
  // So the return key leads on even while the password is still too short, and returnKeyType has
  // to be given by hand.
  const confirmationField = useRef<TextInputElement>(null)

  // resetPassword gets nothing but the form and the signal, so code and address must be in the
  // form before the button is pressed. Opened without parameters, the screen leaves both as they
  // are.
  useEffect(() => {
    if (!params) return
    upsertField('code', params.code)
    upsertField('emailAddress', params.emailAddress)
  }, [params, upsertField])

  // The server never sees the repetition: a slip would become the password.
  const submit = () => {
    // The password is judged before its repetition: '123456' with nothing repeated stops here as a
    // mismatch, '12345' as too short. The check opens the popup itself.
    if (!validateResetPassword(state)) return
    attempt(signal => resetPassword(state, signal))
  }

  return (
    <FormScreen
      gap={0.15}
      submitText={i18n.t('onboarding.linkFlow.continueButton')}
      isBusy={isBusy}
      onSubmit={submit}
    >
      {/* Anybody can send the link to a new password, for an account of their own. */}
      {params && (
        <Text style={[commonStyles.fieldTitle, commonStyles.buttonSize]}>
          {i18n.t('onboarding.resetPassword.account', {
            emailAddress: params.emailAddress,
          })}
        </Text>
      )}
      <FormField
        autoFocus
        name="newPassword"
        kind="newPassword"
        placeholder={i18n.t('onboarding.linkFlow.enterPassword')}
        problem={
          !validatePassword(newPassword) &&
          i18n.t(`${TEXTS}.enterValidPassword`)
        }
        returnKeyType="next"
        onSubmitEditing={() => confirmationField.current?.focus()}
      />
      <FormField
        ref={confirmationField}
        name="newPasswordConfirm"
        kind="newPassword"
        placeholder={i18n.t('onboarding.linkFlow.confirmPassword')}
        problem={
          // Empty is empty, whether something was typed before or not.
          (newPassword || '') !== (newPasswordConfirm || '') &&
          i18n.t(`${TEXTS}.passwordMustMatch`)
        }
        isProblemLive
        onSubmitEditing={submit}
      />
    </FormScreen>
  )
}
