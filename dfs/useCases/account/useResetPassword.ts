import {AuthenticationMethods} from '@dfs/enums/users'
import {useCallback} from 'react'
import {useAsyncCallback} from '../useAsyncCallback'
import {useAuthenticationService} from '../useService'
import {useLogIn} from './useLogIn'

/** Sets a new password by the code from the e-mail, and signs in with it. */
export function useResetPassword() {
  const authenticationService = useAuthenticationService()
  const {logIn} = useLogIn()

  const [resetPassword, isLoading] = useAsyncCallback(
    useCallback(
      async ({
        emailAddress,
        code,
        password,
      }: {
        emailAddress: string
        code: string
        password: string
      }) => {
        await authenticationService.resetPassword({code, password})
        // Whoever came with a code alone hasn't said who they are.
        if (!emailAddress) return {success: true, error: null}
        return logIn({
          method: AuthenticationMethods.EMAIL_PASSWORD,
          email: emailAddress,
          password,
        })
      },
      [authenticationService, logIn],
    ),
  )
  return {resetPassword, isLoading}
}
