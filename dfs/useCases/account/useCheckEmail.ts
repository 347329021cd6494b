import {useAsyncCallback} from '../useAsyncCallback'
import {useAuthenticationService, useUserService} from '../useService'
import {isTheirOwn} from './isTheirOwn'

/** Whether an address has an account, of somebody else if the player is signed in. */
export function useCheckEmail() {
  const authenticationService = useAuthenticationService()
  const userService = useUserService()
  const [checkEmail, isLoading] = useAsyncCallback(
    async ({email}: {email: string}) => {
      const answer = await authenticationService.checkEmail({email})
      const isOwn =
        answer.exists &&
        (await isTheirOwn(email, userService, ({email}) => email?.address))
      return {...answer, ...(isOwn && {exists: false}), error: null}
    },
    [authenticationService, userService],
  )
  return {checkEmail, isLoading}
}
