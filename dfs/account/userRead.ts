/*
 * Describes how the signed-in player's record is read: the key it goes by, the request, and what
 * is done with the answer. The request and the storing step are both handed to `news`, which also
 * gets the store's present user to hold against the answer. A stored user is then passed on to the
 * support chat.
 */
import {services} from '@dfs/services'
import {getUserId} from '@dfs/services/signedInUser'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {store} from '@dfs/store'
import type {FantasyUser} from '@dfs/store/records'
import {setUser} from '@dfs/store/slices/user'
import {start} from '@platform/async/start'
import {makeStoreNews} from '@platform/reads/storeNews'
import type {Subject} from '@platform/reads/subject'
import {supportChat} from '@platform/supportChat'

async function introduceToSupport({profile}: FantasyUser): Promise<void> {
  const {intercomAppName} = LibrarySetup.getInstance().envConfig()
  await supportChat.updateUser({
    email: profile?.email?.address,
    name: profile?.username,
    ...(intercomAppName && {customAttributes: {app: String(intercomAppName)}}),
  })
}

/** What players change of themselves holds against an answer that was asked for before. */
const news = makeStoreNews(() => {
  // Has the shape of the answer, a record with its `_id`, but leaves out `userId` and `wallet`.
  const _id = getUserId() ?? ''
  const {userId: _, wallet: __, ...user} = store.getState().user
  return {[_id]: {...user, _id} as FantasyUser & {_id: string}}
})

/** Who the signed-in player is. */
export const userRead = (): Subject<unknown> => ({
  key: ['fantasy', 'user'],
  ask: () =>
    news.read(
      async () => {
        const {user} = await services.userService.getUser()
        return [{...user, _id: user._id ?? ''}]
      },
      ([user]) => {
        // Without a user, neither the store nor the support chat is touched.
        if (!user) return
        store.dispatch(setUser(user))
        // Not awaited, so the read doesn't wait for the support chat.
        start(introduceToSupport(user))
      },
    ),
})
