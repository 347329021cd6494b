/*
 * Saves a new username through saveDetail, then passes it on to the user slice, to listeners of
 * profileChanged and to the support chat. All three come after the save, so a name that couldn't
 * be saved reaches none of them.
 */
import {useAppDispatch} from '@dfs/store'
import {setUsername} from '@dfs/store/slices/user'
import {start} from '@platform/async/start'
import {deviceEvents} from '@platform/deviceEvents'
import {supportChat} from '@platform/supportChat'
import {useAsyncCallback} from '../useAsyncCallback'
import {useUserService} from '../useService'
import {saveDetail} from './saveDetail'

export function useUpdateUsername() {
  const userService = useUserService()
  const dispatch = useAppDispatch()

  const [updateUsername, isLoading] = useAsyncCallback(
    async (username: string) => {
      await saveDetail(username, {
        send: () => userService.updateUsername({username}),
        userService,
        detailOf: profile => profile.username,
      })
      dispatch(setUsername({username}))
      deviceEvents.emit('profileChanged')
      // Not awaited: the caller has its success without waiting for the chat.
      start(supportChat.updateUser({name: username}))
      return {success: true, error: null}
    },
    [userService, dispatch],
  )
  return {updateUsername, isLoading}
}
