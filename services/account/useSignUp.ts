/*
 * Creates an account and, when that succeeds, goes straight on to the sign-in with the same form
 * fields, converted for that purpose. The sign-up itself stores no session: the tokens come from
 * the sign-in that follows.
 */
import {start} from '@platform/async/start'
import type {OnboardingFormState} from '@services/onboarding/form'
import {managers} from '@services/registry/managers'
import {useCallback} from 'react'
import {buildSignUpRequest, switchContextFromSignUpToSignIn} from './requests'
import {
  type AccountAction,
  nothing,
  useAccountRequest,
} from './useAccountRequest'
import {useSignIn} from './useSignIn'

/** Opens an account and signs the new player in. */
export function useSignUp() {
  const {request, tellProblem} = useAccountRequest()
  const {signIn} = useSignIn()
  const authenticationManager = managers.get('authenticationManager')

  const signUp = useCallback<AccountAction<OnboardingFormState>>(
    (fields, onSuccessUI = nothing, onErrorUI = nothing) =>
      start(async () => {
        const account = await request('useSignUp.onError()', () =>
          authenticationManager.signUp(buildSignUpRequest(fields)),
        )
        // No answer at all counts as a failure too.
        if (!account || account.error) tellProblem(account?.error, onErrorUI)
        else {
          const signInFields = switchContextFromSignUpToSignIn(fields)
          // Both callbacks are handed on, so success is told only once the sign-in has finished.
          signIn(signInFields, onSuccessUI, onErrorUI)
        }
      }),
    [request, tellProblem, signIn, authenticationManager],
  )
  return {signUp}
}
