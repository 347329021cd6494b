import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'
import {push} from '@platform/push'
import {settings} from '@platform/settings'
import {firstScreen} from '@platform/splash/firstScreen'

// The library reads its set-up while its modules load, and the set-up is made at
// launch. So this module, which the entry imports, loads them only then.
const setup = () =>
  require('@dfs/setup/setupDFSLibrary') as typeof import('@dfs/setup/setupDFSLibrary')
const registry = () => require('./registry') as typeof import('./registry')
const options = () =>
  require('./defaultOptions') as typeof import('./defaultOptions')
const screenViews = () =>
  require('./screenViews') as typeof import('./screenViews')
const gameByLink = () =>
  require('@dfs/eliminationGame/openGameByLink') as typeof import('@dfs/eliminationGame/openGameByLink')
const section = () =>
  require('./fantasySection') as typeof import('./fantasySection')

/** How long the first screen, once it is there, has the device for itself. */
const HEAD_START = 1000

async function preloadLater(): Promise<void> {
  await firstScreen
  setTimeout(() => start(() => registry().preloadCommonScreens()), HEAD_START)
}

/** A message that arrives in the background leads somewhere only when it is opened. */
export function messageListeners(): void {
  push.setBackgroundMessageHandler(async () => {})
  push.setBackgroundNotificationHandler(async () => {})
}

/** Makes the fantasy library ready at each launch, and hears its top bars' buttons. */
export function startAppWithNavigation(): void {
  Navigation.events().onAppLaunched(() => {
    setup().setupDFSLibrary()
    registry().registerNavigationScreens()
    options().setNavigationOptions()
    screenViews().registerScreenViewAnalytics()
    if (!settings.isStoreBuild) gameByLink().openGameByLink()
    start(preloadLater)
  })
  Navigation.events().onButtonPressed(({buttonId}) => {
    if (buttonId === 'goBackToPelto') section().goToPelto()
    if (buttonId === 'goToLobby') section().goToDFSLobby()
  })
}
