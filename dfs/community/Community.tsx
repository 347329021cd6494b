/*
 * Puts the community lists under the navigation header and gives both the same componentId. The
 * screen's name is attached to the component itself.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {NavigationHeader} from '@dfs/lobby/header/NavigationHeader'
import type {ScreenProps} from '@platform/navigation'
import {CommunityInner} from './CommunityInner'

/** What other players have won lately. */
export function Community({componentId}: ScreenProps) {
  return (
    <NavigationHeader componentId={componentId}>
      <CommunityInner componentId={componentId} />
    </NavigationHeader>
  )
}

Community.screenName = NAVIGATION_SCREENS.COMMUNITY.HOME
