/*
 * Turns the entered fields into a session and stores what it brings. The request goes through the
 * shared account helper; unless both tokens come back, the problem is told and nothing is stored.
 * Otherwise the tokens are saved first, then the token query is invalidated, and only then does
 * the success callback run.
 */
import {start} from '@platform/async/start'
import type {OnboardingFormState} from '@services/onboarding/form'
import {managers} from '@services/registry/managers'
import {QueryKeys} from '@services/shared/enums'
import {useQueryClient} from '@tanstack/react-query'
import {useCallback} from 'react'
import {buildSignInRequest} from './requests'
import {
  type AccountAction,
  nothing,
  useAccountRequest,
} from './useAccountRequest'

/** Signs in by e-mail and password, and keeps the session. */
export function useSignIn() {
  const {request, tellProblem} = useAccountRequest()
  const queryClient = useQueryClient()
  const authenticationManager = managers.get('authenticationManager')
  const tokenManager = managers.get('tokenManager')
  const userManager = managers.get('userManager')

  const signIn = useCallback<AccountAction<OnboardingFormState>>(
    (fields, onSuccessUI = nothing, onErrorUI = nothing, signal) =>
      start(async () => {
        const session = await request(
          'useSignIn.onError()',
          () => authenticationManager.signIn(buildSignInRequest(fields)),
          signal,
        )
        // An aborted sign-in ends silently, even if a session did arrive: neither callback runs
        // and no token is stored.
        if (signal?.aborted) return
        if (!session?.accessToken || !session.refreshToken) {
          tellProblem(session?.error, onErrorUI)
          return
        }
        const {userId, refreshToken, accessToken} = session
        // Not awaited, so saving the tokens doesn't wait for the user id.
        if (userId) start(userManager.setUserId({userId}))
        await Promise.all([
          tokenManager.setRefreshToken({token: refreshToken}),
          tokenManager.setAccessToken({token: accessToken}),
        ])
        // The app shows its signed-in side once this query holds the token.
        await queryClient.invalidateQueries({queryKey: [QueryKeys.accessToken]})
        onSuccessUI()
      }),
    [
      request,
      tellProblem,
      queryClient,
      authenticationManager,
      tokenManager,
      userManager,
    ],
  )
  return {signIn}
}
