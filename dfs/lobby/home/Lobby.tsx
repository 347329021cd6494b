/*
 * Puts the lobby's content inside the navigation header, gives both the same component id, and
 * carries the screen's name as a static property.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {NavigationHeader} from '@dfs/lobby/header/NavigationHeader'
import type {ScreenProps} from '@platform/navigation'
import {LobbyInner} from './LobbyInner'

export function Lobby({componentId}: ScreenProps) {
  return (
    <NavigationHeader componentId={componentId}>
      <LobbyInner componentId={componentId} />
    </NavigationHeader>
  )
}

Lobby.screenName = NAVIGATION_SCREENS.LOBBY.HOME
