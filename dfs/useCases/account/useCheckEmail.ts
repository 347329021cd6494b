import {useCallback} from 'react'
import {useAsyncCallback} from '../useAsyncCallback'
import {useAuthenticationService} from '../useService'

/** Whether an address has an account. */
export function useCheckEmail() {
  const authenticationService = useAuthenticationService()
  const [checkEmail, isLoading] = useAsyncCallback(
    useCallback(
      async ({email}: {email: string}) => {
        const answer = await authenticationService.checkEmail({email})
        return {...answer, error: null}
      },
      [authenticationService],
    ),
  )
  return {checkEmail, isLoading}
}
