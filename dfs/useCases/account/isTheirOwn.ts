import {getUserId} from '@dfs/services/signedInUser'
import type {UserService} from '@dfs/services/UserService'
import {store} from '@dfs/store'
import type {UserProfile} from '@dfs/store/records'
import {isSaved} from './saveDetail'

/**
 * Whether what is taken belongs to this very player. The answer to saving it may have
 * been lost, so only the server knows.
 */
export async function isTheirOwn(
  taken: string,
  userService: UserService,
  detailOf: (profile: UserProfile) => string | undefined,
): Promise<boolean> {
  const {profile} = store.getState().user
  // What the app knows of wasn't lost.
  if (!getUserId() || (profile && detailOf(profile) === taken)) return false
  return isSaved(taken, userService, detailOf)
}
