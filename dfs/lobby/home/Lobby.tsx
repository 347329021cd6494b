import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {Placeholder} from '@dfs/navigation/placeholder'
import {followMarketingLink} from '@dfs/useCases/links/followMarketingLink'
import {useBranchSubscription} from '@dfs/useCases/links/useBranchSubscription'
import {useFCMService} from '@dfs/useCases/push/useFCMService'

/** So far it follows messages and links; its contests aren't built yet. */
export function Lobby() {
  useFCMService()
  useBranchSubscription([followMarketingLink])
  return <Placeholder title="navTitles.moreGames" />
}

Lobby.screenName = NAVIGATION_SCREENS.LOBBY.HOME
