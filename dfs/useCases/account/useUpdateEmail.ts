/*
 * Saves a new address through saveDetail and only then copies it to the user slice and the support
 * chat. If saving throws, neither of them changes.
 */
import {useAppDispatch} from '@dfs/store'
import {setEmail} from '@dfs/store/slices/user'
import {start} from '@platform/async/start'
import {supportChat} from '@platform/supportChat'
import {useAsyncCallback} from '../useAsyncCallback'
import {useUserService} from '../useService'
import {saveDetail} from './saveDetail'

export function useUpdateEmail() {
  const userService = useUserService()
  const dispatch = useAppDispatch()

  const [updateEmail, isLoading] = useAsyncCallback(
    async (email: string) => {
      await saveDetail(email, {
        send: () => userService.updateEmail({email}),
        userService,
        // The address sits one level down in the profile and may be missing, which gives
        // undefined.
        detailOf: profile => profile.email?.address,
      })
      dispatch(setEmail({email}))
      start(supportChat.updateUser({email}))
      return {error: null, success: true}
    },
    [userService, dispatch],
  )
  return {updateEmail, isLoading}
}
