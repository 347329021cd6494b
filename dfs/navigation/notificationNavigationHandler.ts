// No screen uses it.

import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {start} from '@platform/async/start'
import {goToLobby} from './fantasySection'
import {dismissAll, openModalV2} from './modals'
import {selectTab} from './selectTab'

const {PROFILE, LOBBY} = NAVIGATION_SCREENS

/** Leads to one of three places by the id of a screen. */
export async function notificationNavigationHandler({
  screen,
  ...props
}: {
  screen: string
  [value: string]: unknown
}): Promise<void> {
  if (screen === PROFILE.EDIT_USERNAME || screen === PROFILE.HOME) {
    await dismissAll()
    start(selectTab({currentTabId: NAVIGATION_ROOTS.PROFILE}))
    if (screen === PROFILE.EDIT_USERNAME) openModalV2({screen, props})
  } else if (screen === LOBBY.HOME) {
    await dismissAll()
    goToLobby()
  }
}
