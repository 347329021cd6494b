import {useCallback} from 'react'
import {useAsyncCallback} from '../useAsyncCallback'
import {useAuthenticationService} from '../useService'

/** Whether a name is taken, and whether it may be used. */
export function useCheckUsername() {
  const authenticationService = useAuthenticationService()
  const [checkUsername, isLoading] = useAsyncCallback(
    useCallback(
      async ({username}: {username: string}) => {
        const answer = await authenticationService.checkUsername({username})
        return {...answer, error: null}
      },
      [authenticationService],
    ),
  )
  return {checkUsername, isLoading}
}
