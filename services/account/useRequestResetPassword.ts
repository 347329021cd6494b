import {start} from '@platform/async/start'
import type {OnboardingFormState} from '@services/onboarding/form'
import {managers} from '@services/registry/managers'
import {
  type AccountAction,
  nothing,
  useAccountRequest,
} from './useAccountRequest'

/** Has a link to replace a forgotten password sent. */
export function useRequestResetPassword() {
  const {request, tell, tellProblem} = useAccountRequest()
  const authenticationManager = managers.get('authenticationManager')

  const requestResetPassword: AccountAction<OnboardingFormState> = (
    fields,
    onSuccessUI = nothing,
    onErrorUI = nothing,
    signal,
  ) =>
    start(async () => {
      const emailAddress = fields.resetPasswordEmailAddress
      const answer = await request(
        'useRequestResetPassword.onError()',
        () => authenticationManager.requestResetPassword({emailAddress}),
        signal,
      )
      if (signal?.aborted) return
      if (!answer || answer.error) {
        tellProblem(answer?.error)
        onErrorUI()
        return
      }
      tell({
        title: 'Submitted Reset Password',
        body: 'Please check your email for further instructions.',
        okPressed: onSuccessUI,
      })
    })
  return {requestResetPassword}
}
