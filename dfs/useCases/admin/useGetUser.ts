/*
 * Passes the search to the server as given and reduces the answer to an id and a username. Which
 * field counts first isn't decided here.
 */
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {useAsyncCallback} from '../useAsyncCallback'
import {useUserService} from '../useService'

/** Finds a player for an administrator, by the first that is given. */
export function useGetUser() {
  const userService = useUserService()
  const [getUser, isLoading] = useAsyncCallback(
    async (search: {
      username?: string
      emailAddress?: string
      userId?: string
    }) => {
      const {users} = await userService.getAdminUser(search)
      // Only the first match is used. A missing or empty list, or a user without an id, ends in
      // the userNotFound error below.
      const [user] = users ?? []
      if (!user?._id) {
        throw new NetworkingError({
          errorCode: 'localErrors.userNotFound',
          name: 'user not found',
          message: 'could not get userId from inputs',
        })
      }
      const {_id: userId, profile} = user
      return {userId, username: profile?.username, error: null}
    },
    [userService],
  )
  return {getUser, isLoading}
}
