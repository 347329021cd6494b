import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {openGameByLink} from '@dfs/eliminationGame/openGameByLink'
import {setupDFSLibrary} from '@dfs/setup/setupDFSLibrary'
import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'
import {push} from '@platform/push'
import {settings} from '@platform/settings'
import {firstScreen} from '@platform/splash/firstScreen'
import {setNavigationOptions} from './defaultOptions'
import {goToDFSLobby, goToPelto} from './fantasySection'
import {preloadCommonScreens, registerNavigationScreens} from './registry'
import {registerScreenViewAnalytics} from './screenViews'

/** How long the first screen, once it is there, has the device for itself. */
const HEAD_START = 1000

async function preloadLater(): Promise<void> {
  await firstScreen
  setTimeout(() => start(preloadCommonScreens), HEAD_START)
}

/** A message that arrives in the background leads somewhere only when it is opened. */
export function messageListeners(): void {
  push.setBackgroundMessageHandler(async () => {})
  push.setBackgroundNotificationHandler(async () => {})
}

/** Makes the fantasy library ready at each launch, and hears its top bars' buttons. */
export function startAppWithNavigation(): void {
  Navigation.events().onAppLaunched(() => {
    setupDFSLibrary()
    registerNavigationScreens()
    setNavigationOptions()
    registerScreenViewAnalytics()
    if (!settings.isStoreBuild) openGameByLink()
    start(preloadLater)
  })
  Navigation.events().onButtonPressed(({buttonId}) => {
    if (buttonId === 'goBackToPelto') goToPelto()
    if (buttonId === 'goToLobby') goToDFSLobby()
  })
  Navigation.events().onModalDismissalAttempted(({componentId}) => {
    if (componentId === NAVIGATION_ROOTS.BOTTOM_TABS) goToPelto()
  })
}
