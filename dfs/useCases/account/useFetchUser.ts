import {
  crashlyticsSetUserIdAndLoginStatus,
  handleNetworkError,
} from '@dfs/errors/failures'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {useAppDispatch} from '@dfs/store'
import type {FantasyUser} from '@dfs/store/records'
import {setUser} from '@dfs/store/slices/user'
import {branch} from '@platform/branch'
import {supportChat} from '@platform/supportChat'
import {useCallback} from 'react'
import {useAsyncCallback} from '../useAsyncCallback'
import {useAppsflyerService, useUserService} from '../useService'

async function introduceToSupport({profile}: FantasyUser): Promise<void> {
  const {intercomAppName} = LibrarySetup.getInstance().envConfig()
  await supportChat.updateUser({
    email: profile?.email?.address,
    name: profile?.username,
    ...(intercomAppName && {customAttributes: {app: String(intercomAppName)}}),
  })
}

export function useFetchUser() {
  const userService = useUserService()
  const appsflyerService = useAppsflyerService()
  const dispatch = useAppDispatch()

  const [fetchAndStore, isLoading] = useAsyncCallback(
    useCallback(async () => {
      const {user} = await userService.getUser()
      dispatch(setUser(user))
      return {user, error: null}
    }, [userService, dispatch]),
  )

  const fetchUser = useCallback(async () => {
    const result = await fetchAndStore()
    if (result.error) return {error: result.error}
    try {
      const {_id = ''} = result.user
      appsflyerService.setUserId(_id)
      await introduceToSupport(result.user)
      branch.setIdentity(_id)
      crashlyticsSetUserIdAndLoginStatus(_id)
      return {error: null}
    } catch (failure) {
      return handleNetworkError(failure)
    }
  }, [fetchAndStore, appsflyerService])

  return {fetchUser, isLoading}
}
