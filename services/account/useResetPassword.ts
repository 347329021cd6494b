import {start} from '@platform/async/start'
import type {OnboardingFormState} from '@services/onboarding/form'
import {managers} from '@services/registry/managers'
import {useCallback} from 'react'
import {switchContextFromResetPasswordToSignIn} from './requests'
import {
  type AccountAction,
  nothing,
  useAccountRequest,
} from './useAccountRequest'
import {useSignIn} from './useSignIn'

/** Sets a new password with the code of an e-mail, then signs in with it. */
export function useResetPassword() {
  const {request, tellProblem} = useAccountRequest()
  const {signIn} = useSignIn()
  const authenticationManager = managers.get('authenticationManager')

  const resetPassword = useCallback<AccountAction<OnboardingFormState>>(
    (fields, onSuccessUI = nothing, onErrorUI = nothing, signal) =>
      start(async () => {
        const {code = '', emailAddress, newPassword: password} = fields
        const answer = await request(
          'useResetPassword.onError()',
          () =>
            authenticationManager.resetPassword({code, emailAddress, password}),
          signal,
        )
        if (signal?.aborted) return
        if (!answer || answer.error) {
          tellProblem(answer?.error)
          onErrorUI()
          return
        }
        const signInFields = switchContextFromResetPasswordToSignIn(fields)
        signIn(signInFields, onSuccessUI, onErrorUI, signal)
      }),
    [request, tellProblem, signIn, authenticationManager],
  )
  return {resetPassword}
}
