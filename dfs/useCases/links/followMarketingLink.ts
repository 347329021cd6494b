import {branchDeeplinkHandler} from '@dfs/navigation/branchDeeplinkHandler'
import type {LinkHandler} from '@dfs/services/BranchService'
import {store} from '@dfs/store'

/** Takes the links that name a place in the app. */
export const followMarketingLink: LinkHandler = ({params}) => {
  if (!params.$deeplink_path) return false
  const {accessToken} = store.getState().authentication
  branchDeeplinkHandler(params, !!accessToken)
  return true
}
