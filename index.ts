import {GOLF_ROOT, showGolf} from '@dfs/navigation/golfRoot'
import {messageListeners, startAppWithNavigation} from '@dfs/navigation/launch'
import {Navigation} from '@platform/navigation'
import {startNavigation} from '@platform/navigation/start'
import {splash} from '@platform/splash'
import {StatusBar} from 'react-native'

// Only modules that need no set-up are imported here: the fantasy library, and the golf
// app that stands on it, load once the launch listeners have made theirs.

splash.keep()
messageListeners()
startAppWithNavigation()
StatusBar.setBarStyle('light-content')

Navigation.registerComponent(
  GOLF_ROOT,
  () => (require('@app/root/Root') as typeof import('@app/root/Root')).Root,
  component =>
    (
      require('@dfs/navigation/wrapComponents') as typeof import('@dfs/navigation/wrapComponents')
    ).wrapComponents(component),
)

Navigation.events().onAppLaunched(showGolf)

startNavigation()
