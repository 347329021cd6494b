import {AuthenticationMethods} from '@dfs/enums/users'
import {sendCode} from '@platform/account/usedCodes'
import {wasRefused} from '@platform/http/refusals'
import {useAsyncCallback} from '../useAsyncCallback'
import {useAuthenticationService} from '../useService'
import {useLogIn} from './useLogIn'

/**
 * Sets a new password by the code from the e-mail, and signs in with it. That fails for who
 * hasn't rightly said who they are: the password is new all the same.
 */
export function useResetPassword() {
  const authenticationService = useAuthenticationService()
  const {logIn} = useLogIn()

  const [resetPassword, isLoading] = useAsyncCallback(
    async ({
      emailAddress: email,
      code,
      password,
    }: {
      emailAddress: string
      code: string
      password: string
    }) => {
      const {refusal, mayBeDone} = await sendCode(code, async () => {
        try {
          await authenticationService.resetPassword({code, password})
        } catch (failure) {
          if (!wasRefused(failure)) throw failure
          return {failure}
        }
      })
      if (refusal && !(mayBeDone && email)) throw refusal.failure
      if (!email) return {success: true, error: null, needsLogIn: true}
      const method = AuthenticationMethods.EMAIL_PASSWORD
      const result = await logIn({method, email, password})
      if (!result.error) return result
      if (refusal) throw refusal.failure
      return {...result, needsLogIn: true}
    },
    [authenticationService, logIn],
  )
  return {resetPassword, isLoading}
}
