import {useAsyncCallback} from '../useAsyncCallback'
import {useAuthenticationService} from '../useService'

export function useVerifyPhoneCode() {
  const authenticationService = useAuthenticationService()
  const [verifyPhoneCode, isLoading] = useAsyncCallback(
    async (given: {phoneNumber: string; code: string}) => {
      await authenticationService.verifyPhoneCode(given)
      return {success: true, error: null}
    },
    [authenticationService],
  )
  return {verifyPhoneCode, isLoading}
}
