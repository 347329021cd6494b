/*
 * Collects the address, the password and its repetition for a new account. Nothing is sent from
 * here: submit checks the shared onboarding form and, if it passes, opens the screen for the user
 * name. The values stay in that form, where later screens can read them.
 */
import {useAnalytics} from '@app/analytics/useAnalytics'
import {res} from '@app/constants/res'
import type {TextInputElement} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import {useOnboardingContext} from '@services/onboarding/OnboardingProvider'
import {validateEmail, validatePassword} from '@services/onboarding/validators'
import {useRef} from 'react'
import {FormScreen} from '../kit/FormScreen'
import type {OnboardingScreen} from '../routes'
import {FormField} from './FormField'
import {useValidateInput} from './useValidateInput'

const {customAppEvents, Navigation: routes} = res

const TEXTS = 'onboarding.validation'

/** E-mail address and password of a new account; the user name comes next. */
export function SignUp({navigation}: OnboardingScreen<'OnboardingSignUp'>) {
  useAnalytics(customAppEvents.accountCreationEmailView)
  const i18n = useI18n()
  const {state} = useOnboardingContext()
  // These feed the messages under the fields, while submit checks the whole form again. A
  // repetition left empty differs from a typed password, so it counts as a mismatch as soon as its
  // field has been left.
  const {emailAddress, password, confirmPassword} = state
  const {validateSignUpForm} = useValidateInput()
  // The two refs chain the fields: return leads from address to password to repetition, each time
  // only if the field being left has no problem.
  const passwordField = useRef<TextInputElement>(null)
  const confirmationField = useRef<TextInputElement>(null)

  // The popup names the first failure only, in the order address, password, repetition. '12345'
  // typed twice is therefore told about its length, not about a mismatch.
  const submit = () => {
    if (validateSignUpForm(state)) {
      navigation.navigate(routes.OnboardingSignUpUserName)
    }
  }

  return (
    <FormScreen
      submitText={i18n.t('onboarding.linkFlow.continueButton')}
      onSubmit={submit}
    >
      <FormField
        name="emailAddress"
        kind="email"
        placeholder={i18n.t('onboarding.signUp.emailAddress')}
        problem={
          !validateEmail(emailAddress) && i18n.t(`${TEXTS}.enterValidEmail`)
        }
        next={passwordField}
      />
      <FormField
        ref={passwordField}
        name="password"
        kind="newPassword"
        placeholder={i18n.t('onboarding.signUp.pickPassword')}
        problem={
          !validatePassword(password) && i18n.t(`${TEXTS}.enterValidPassword`)
        }
        next={confirmationField}
      />
      <FormField
        ref={confirmationField}
        name="confirmPassword"
        kind="newPassword"
        placeholder={i18n.t('onboarding.signUp.confirmPassword')}
        problem={
          confirmPassword !== password && i18n.t(`${TEXTS}.passwordMustMatch`)
        }
        onSubmitEditing={submit}
      />
    </FormScreen>
  )
}
