import type {UserService} from '@dfs/services/UserService'
import {store} from '@dfs/store'
import {selectReferralLink} from '@dfs/store/selectors'
import {setReferralLink} from '@dfs/store/slices/settings'

/** The link by which the signed-in player brings friends; fetched only once. */
export async function findReferralLink(
  userService: UserService,
): Promise<string> {
  const stored = selectReferralLink(store.getState())
  if (stored) return stored
  const {link} = await userService.getReferralLink()
  store.dispatch(setReferralLink({url: link}))
  return link
}
