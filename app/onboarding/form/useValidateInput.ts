/*
 * Holds the checks that the onboarding forms go through before they move on or send something.
 * Most of them hand `check` a list of results, each paired with the texts to show if it is false.
 * The first false one opens the popup and makes the answer false, so a caller only has to stop.
 * The validators decide what is valid; this code decides the order and the wording.
 */
import type {TextIn, TextKey} from '@services/i18n/I18nManager'
import {useI18n} from '@services/i18n/useI18n'
import type {OnboardingFormState} from '@services/onboarding/form'
import {
  validateEmail,
  validatePassword,
  validateUsername,
} from '@services/onboarding/validators'
import {usePopupToggle} from '@services/popup/PopupProvider'

/**
 * Partial lets a caller pass only the fields that its check reads, as sign-in does with two.
 */
type Form = Partial<OnboardingFormState>
type Problem = {title: TextKey; body: TextKey}

const TEXTS = 'onboarding.validation'

/**
 * An address or a password has one wording for sign-in and another for the other forms.
 * `satisfies` checks each entry but keeps the literal keys for the translations.
 */
const problems = {
  email: {
    title: `${TEXTS}.title.invalidEmail`,
    body: `${TEXTS}.enterValidEmail`,
  },
  password: {
    title: `${TEXTS}.title.invalidPassword`,
    body: `${TEXTS}.enterValidPassword`,
  },
  mismatch: {
    title: `${TEXTS}.title.invalidPassword`,
    body: `${TEXTS}.passwordMustMatch`,
  },
  terms: {
    title: `${TEXTS}.title.termsOfUse`,
    body: `${TEXTS}.termsAndPrivacy`,
  },
  signInEmail: {
    title: 'notices.invalidEmail.title',
    body: 'notices.invalidEmail.body',
  },
  signInPassword: {
    title: 'notices.invalidPassword.title',
    body: 'notices.invalidPassword.body',
  },
  username: {
    title: 'notices.invalidUsername.title',
    body: 'notices.invalidUsername.body',
  },
} satisfies Record<string, Problem>

/**
 * The checks of each form before it is sent. One that fails tells the player
 * what is wrong first.
 */
export function useValidateInput() {
  const i18nManager = useI18n()
  const {togglePopup} = usePopupToggle()

  // `form` only picks the label of the popup's button. The tests are worked out before the call,
  // and their order decides which failure is told: [true, email], [false, password], [false,
  // mismatch] shows the password's text and nothing of the mismatch.
  const check = (
    form: TextIn<'onboarding.validation.okLabel'>,
    ...tests: [boolean, Problem][]
  ): boolean => {
    const failed = tests.find(([isFine]) => !isFine)
    if (!failed) return true
    const [, {title, body}] = failed
    togglePopup(true, {
      title: i18nManager.t(title),
      body: i18nManager.t(body),
      okButtonLabel: i18nManager.t(`${TEXTS}.okLabel.${form}`),
    })
    return false
  }

  return {
    validateSignIn: ({emailAddress, password}: Form) =>
      check(
        'signIn',
        [validateEmail(emailAddress), problems.signInEmail],
        [validatePassword(password), problems.signInPassword],
      ),

    // The repetition comes last, so a mismatch is reported only for a password that is valid in
    // itself.
    validateSignUpForm: ({emailAddress, password, confirmPassword}: Form) =>
      check(
        'signUp',
        [validateEmail(emailAddress), problems.email],
        [validatePassword(password), problems.password],
        [password === confirmPassword, problems.mismatch],
      ),

    // A missing or null acceptedTerms counts as not accepted.
    validateSocialSignUp: ({acceptedTerms}: Form) =>
      check('signUp', [!!acceptedTerms, problems.terms]),

    // Takes the bare name and not the form, unlike its neighbours.
    validateSignUpUsername: (username: string | null | undefined) =>
      check('signUp', [validateUsername(username), problems.username]),

    // Just compares, without a popup. The minimum itself is enough: 18 against 18 gives true.
    validateSignUpAge: (age: number, minimum: number) => age >= minimum,

    validateRequestResetPassword: ({resetPasswordEmailAddress}: Form) =>
      check('requestResetPassword', [
        validateEmail(resetPasswordEmailAddress),
        problems.email,
      ]),

    // The comparison is strict, so null and an empty text differ. An empty form still gets the
    // text about the password, because that test stands first.
    validateResetPassword: ({newPassword, newPasswordConfirm}: Form) =>
      check(
        'resetPassword',
        [validatePassword(newPassword), problems.password],
        [newPassword === newPasswordConfirm, problems.mismatch],
      ),
  }
}
