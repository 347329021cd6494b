/*
 * Signs in with an e-mail address and a password from the shared onboarding form. The button and
 * the return key of the password field both lead to submit, which closes the keyboard, checks the
 * two values and runs signIn through attempt. The link below the form opens the screen for a
 * forgotten password and takes along the address typed so far.
 */
import {useAnalytics} from '@app/analytics/useAnalytics'
import {res} from '@app/constants/res'
import {Button} from '@app/ui/Button'
import {PeltoText} from '@app/ui/PeltoText'
import {eventLogger} from '@platform/eventLogger'
import {keyboard} from '@platform/keyboard'
import type {TextInputElement} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import {useOnboardingContext} from '@services/onboarding/OnboardingProvider'
import {validateEmail} from '@services/onboarding/validators'
import {useRef} from 'react'
import {commonStyles} from '../kit/commonStyles'
import {FormScreen} from '../kit/FormScreen'
import type {OnboardingScreen} from '../routes'
import {useAttempt} from '../session/useAttempt'
import {useSignIn} from '../session/useSignIn'
import {FormField} from './FormField'
import {useValidateInput} from './useValidateInput'

const {customAppEvents, Navigation: routes} = res

/** By e-mail and password. */
export function SignIn({navigation}: OnboardingScreen<'Login'>) {
  useAnalytics(customAppEvents.loginEmailView)
  const i18n = useI18n()
  // Sign-up writes to the same two names of the form, so what was typed there appears here until
  // the form is cleared.
  const {emailAddress, password} = useOnboardingContext().state
  // The return key of the address field brings the focus here, but only once the address has no
  // problem.
  const passwordField = useRef<TextInputElement>(null)

  const {signIn} = useSignIn()
  const {validateSignIn} = useValidateInput()
  const {isBusy, attempt} = useAttempt()

  const submit = () => {
    keyboard.dismiss()
    // Only these two: the form may also hold an outside account from a sign-up
    // that was left half-way.
    const typed = {emailAddress, password}
    // A failed check has already opened its popup, so there is nothing left to do. The address
    // comes first: 'new' with an empty password is told about the address. The password field has
    // no message of its own, so a password that is too short is reported in the popup alone.
    if (validateSignIn(typed)) attempt(signal => signIn(typed, signal))
  }
  const forgotPassword = () => {
    eventLogger.event(customAppEvents.loginEmailForgotPassword)
    // The form may hold null for an address, while the parameter wants undefined when there is
    // none.
    navigation.navigate(routes.OnboardingForgotPassword, {
      signInEmail: emailAddress ?? undefined,
    })
  }

  return (
    <FormScreen
      gap={0.1}
      submitText={i18n.t('onboarding.signIn.submitButton')}
      isBusy={isBusy}
      onSubmit={submit}
      below={
        <Button accessibilityRole="link" hitSlop={12} onPress={forgotPassword}>
          <PeltoText
            i18nKey="onboarding.signIn.forgotPasswordButton"
            style={commonStyles.link}
          />
        </Button>
      }
    >
      <FormField
        name="emailAddress"
        kind="email"
        placeholder={i18n.t('onboarding.signIn.enterEmail')}
        problem={
          !validateEmail(emailAddress) &&
          i18n.t('onboarding.validation.enterValidEmail')
        }
        next={passwordField}
      />
      <FormField
        ref={passwordField}
        name="password"
        kind="password"
        placeholder={i18n.t('onboarding.signIn.enterPassword')}
        onSubmitEditing={submit}
      />
    </FormScreen>
  )
}
