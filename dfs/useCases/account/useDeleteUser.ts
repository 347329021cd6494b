// No screen uses it.

import {useAsyncCallback} from '../useAsyncCallback'
import {useUserService} from '../useService'

/** Closes the account. The player stays signed in until the screen signs them out. */
export function useDeleteUser() {
  const userService = useUserService()
  const [deleteUser, isLoading] = useAsyncCallback(async () => {
    await userService.deleteUser()
    return {success: true, error: null}
  }, [userService])
  return {deleteUser, isLoading}
}
