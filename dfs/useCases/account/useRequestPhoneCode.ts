import type {VerificationIntents} from '@dfs/enums/users'
import {useAppDispatch} from '@dfs/store'
import {setPhoneCode} from '@dfs/store/slices/registration'
import {useAsyncCallback} from '../useAsyncCallback'
import {useAuthenticationService} from '../useService'

/** Sends a code by text message. */
export function useRequestPhoneCode() {
  const authenticationService = useAuthenticationService()
  const dispatch = useAppDispatch()

  const [requestPhoneCode, isLoading] = useAsyncCallback(
    async (request: {phoneNumber: string; intent: VerificationIntents}) => {
      // One typed for an earlier request is of no use any more.
      dispatch(setPhoneCode({phoneCode: ''}))
      const answer = await authenticationService.requestPhoneCode(request)
      return {...answer, error: null}
    },
    [authenticationService, dispatch],
  )
  return {requestPhoneCode, isLoading}
}
