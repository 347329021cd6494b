import {useAppDispatch} from '@dfs/store'
import {setUsername} from '@dfs/store/slices/registration'
import {useAsyncCallback} from '../useAsyncCallback'
import {useAuthenticationService} from '../useService'

/** Puts a free name into the sign-up form, unless another one has overtaken it. */
export function useGenerateUsername() {
  const authenticationService = useAuthenticationService()
  const dispatch = useAppDispatch()
  const [generateUsername, isLoading] = useAsyncCallback(
    async (signal?: AbortSignal) => {
      const {username} = await authenticationService.generateUsername()
      if (!signal?.aborted) dispatch(setUsername({username}))
      return {username, error: null}
    },
    [authenticationService, dispatch],
  )
  return {generateUsername, isLoading}
}
