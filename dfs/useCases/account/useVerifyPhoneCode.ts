/*
 * Sends the phone number and its code to the service and, once they are accepted, starts a fresh
 * read of the user. The result doesn't wait for that read; a code that fails starts none.
 */
import {userRead} from '@dfs/account/userRead'
import {start} from '@platform/async/start'
import {readNow} from '@platform/reads'
import {useAsyncCallback} from '../useAsyncCallback'
import {useAuthenticationService} from '../useService'

export function useVerifyPhoneCode() {
  const authenticationService = useAuthenticationService()
  const [verifyPhoneCode, isLoading] = useAsyncCallback(
    async (given: {phoneNumber: string; code: string}) => {
      await authenticationService.verifyPhoneCode(given)
      // The number is theirs now, also if they have left the page meanwhile.
      start(readNow(userRead()))
      return {success: true, error: null}
    },
    [authenticationService],
  )
  return {verifyPhoneCode, isLoading}
}
