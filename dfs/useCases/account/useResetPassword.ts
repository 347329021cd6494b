import {isCodeRefused} from '@dfs/account/isCodeRefused'
import {AuthenticationMethods} from '@dfs/enums/users'
import {useAsyncCallback} from '../useAsyncCallback'
import {useAuthenticationService} from '../useService'
import {useLogIn} from './useLogIn'

/** Sets a new password by the code from the e-mail, and signs in with it. */
export function useResetPassword() {
  const authenticationService = useAuthenticationService()
  const {logIn} = useLogIn()

  const [resetPassword, isLoading] = useAsyncCallback(
    async ({
      emailAddress,
      code,
      password,
    }: {
      emailAddress: string
      code: string
      password: string
    }) => {
      const enter = () =>
        logIn({
          method: AuthenticationMethods.EMAIL_PASSWORD,
          email: emailAddress,
          password,
        })
      try {
        await authenticationService.resetPassword({code, password})
      } catch (refusal) {
        // A code is good for one use, which a lost attempt may have made.
        if (!emailAddress || !isCodeRefused(refusal)) throw refusal
        const result = await enter()
        if (result.error) throw refusal
        return result
      }
      // Whoever came with a code alone hasn't said who they are.
      return emailAddress ? enter() : {success: true, error: null}
    },
    [authenticationService, logIn],
  )
  return {resetPassword, isLoading}
}
