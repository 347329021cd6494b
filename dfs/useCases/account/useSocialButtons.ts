/*
 * Gets a token from the chosen provider, keeps it with the method in the registration slice, and
 * tries to log in with both. A login that fails with USER_NOT_FOUND becomes a success that opens
 * the sign-up, if the caller gave a way there. Other login results go back unchanged.
 */
import {ErrorCodesEnum} from '@dfs/enums/errorCodes'
import {handleNetworkError} from '@dfs/errors/failures'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {batch, useAppDispatch} from '@dfs/store'
import {setMethod, setProviderToken} from '@dfs/store/slices/registration'
import {useAsyncCallback} from '../useAsyncCallback'
import {providerToken as askProvider} from './providerToken'
import {useLogIn} from './useLogIn'

/** Signs in by Apple, Facebook or Google, or leads whoever is new to the sign-up. */
export function useSocialButtons() {
  const {logIn} = useLogIn()
  const dispatch = useAppDispatch()

  const [socialButtonPressed, isLoading] = useAsyncCallback(
    async ({
      method,
      navigateToSignUp,
    }: {
      method: string
      navigateToSignUp?: () => unknown
    }) => {
      try {
        const providerToken = await askProvider(method)
        // Without a token there is nothing to log in with: the caller gets neither an error nor a
        // success, and the store stays as it was.
        if (!providerToken) return {error: null}
        // A sign-up that follows needs them.
        batch(() => {
          dispatch(setMethod({method}))
          dispatch(setProviderToken({providerToken}))
        })
        const result = await logIn({method, providerToken})
        const isNew =
          result.error instanceof NetworkingError &&
          result.error.errorCode === ErrorCodesEnum.USER_NOT_FOUND
        if (!isNew || !navigateToSignUp) return result
        navigateToSignUp()
        return {error: null, success: true}
      } catch (failure) {
        // Whatever was thrown is handled here, while the caller sees one general error for each
        // such case.
        handleNetworkError(failure)
        const error = new NetworkingError({
          errorCode: 'localErrors.socialLoginIssue',
          name: 'social login issue',
          message: 'error with social login',
        })
        return {error}
      }
    },
    [logIn, dispatch],
  )
  return {socialButtonPressed, isLoading}
}
