import {useAsyncCallback} from '../useAsyncCallback'
import {useAuthenticationService, useUserService} from '../useService'
import {isTheirOwn} from './isTheirOwn'

/** Whether somebody else has a name, and whether it may be used. */
export function useCheckUsername() {
  const authenticationService = useAuthenticationService()
  const userService = useUserService()
  const [checkUsername, isLoading] = useAsyncCallback(
    async ({username}: {username: string}) => {
      const answer = await authenticationService.checkUsername({username})
      const isOwn =
        answer.exists &&
        (await isTheirOwn(username, userService, ({username}) => username))
      return {
        ...answer,
        ...(isOwn && {exists: false, valid: true}),
        error: null,
      }
    },
    [authenticationService, userService],
  )
  return {checkUsername, isLoading}
}
