import type {
  SignInRequest,
  SignUpRequest,
} from '@services/authentication/AuthenticationService'
import type {OnboardingFormState} from '@services/onboarding/form'

export function buildSignInRequest(form: OnboardingFormState): SignInRequest {
  return {
    authentication: {
      type: 'email',
      credentials: {
        email: form.signInEmailAddress,
        password: form.signInPassword,
      },
    },
    coordinates: form.coordinates,
    locationServicesDenied: form.locationServicesDenied,
    clientSessionId: form.clientSessionId,
    client: form.deviceInfo,
  }
}

export function buildSignUpRequest(form: OnboardingFormState): SignUpRequest {
  return {
    emailAddress: form.emailAddress,
    username: form.username,
    age: form.age,
    acceptedTerms: form.acceptedTerms,
    authentication: {
      type: 'password',
      credentials: {password: form.passwordOne},
    },
    consent: {marketingEmail: form.consentToMarketing},
    coordinates: form.coordinates,
    fcmToken: form.pushToken,
    clientSessionId: form.clientSessionId,
    details: form.details,
  }
}

/** The form of the sign-in that follows at once on a new account. */
export const switchContextFromSignUpToSignIn = (
  form: OnboardingFormState,
): OnboardingFormState => ({
  ...form,
  signInEmailAddress: form.emailAddress,
  signInPassword: form.passwordOne,
})

/** The same after a forgotten password was replaced. */
export const switchContextFromResetPasswordToSignIn = (
  form: OnboardingFormState,
): OnboardingFormState => ({
  ...form,
  signInEmailAddress: form.emailAddress,
  signInPassword: form.newPassword,
})
