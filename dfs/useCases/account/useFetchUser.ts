import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {useAppDispatch} from '@dfs/store'
import type {FantasyUser} from '@dfs/store/records'
import {setUser} from '@dfs/store/slices/user'
import {start} from '@platform/async/start'
import {supportChat} from '@platform/supportChat'
import {makeCurrentRead} from '../currentRead'
import {useAsyncCallback} from '../useAsyncCallback'
import {useUserService} from '../useService'

async function introduceToSupport({profile}: FantasyUser): Promise<void> {
  const {intercomAppName} = LibrarySetup.getInstance().envConfig()
  await supportChat.updateUser({
    email: profile?.email?.address,
    name: profile?.username,
    ...(intercomAppName && {customAttributes: {app: String(intercomAppName)}}),
  })
}

const readNewest = makeCurrentRead(({authentication, user}) => [
  authentication.userId,
  user.profile,
  user.events,
])

export function useFetchUser() {
  const userService = useUserService()
  const dispatch = useAppDispatch()

  const [fetchUser, isLoading] = useAsyncCallback(async () => {
    await readNewest(
      () => userService.getUser(),
      ({user}) => {
        dispatch(setUser(user))
        start(introduceToSupport(user))
      },
    )
    return {error: null}
  }, [userService, dispatch])
  return {fetchUser, isLoading}
}
