/*
 * Starts the app. Bundles and the splash screen are seen to first; then navigation gets a callback
 * that sets up messages, the status bar and the golf root, and returns the page component.
 */
import {Page} from '@app/root/Page'
import {Root} from '@app/root/Root'
import {GOLF_ROOT, showGolf} from '@dfs/navigation/golfRoot'
import {messageListeners, startAppWithNavigation} from '@dfs/navigation/launch'
import {wrapComponents} from '@dfs/navigation/wrapComponents'
import {Navigation} from '@platform/navigation'
import {startNavigation} from '@platform/navigation/start'
import {fetchBundlesAnew} from '@platform/onDemand/bundles'
import {splash} from '@platform/splash'
import {StatusBar} from 'react-native'

fetchBundlesAnew()
splash.keep()
startNavigation(() => {
  messageListeners()
  startAppWithNavigation()
  StatusBar.setBarStyle('light-content')
  // Registered ahead of the launch listener, so the name is known by the time `showGolf` runs.
  Navigation.registerComponent(GOLF_ROOT, () => Root, wrapComponents)
  Navigation.events().onAppLaunched(showGolf)
  return Page
})
