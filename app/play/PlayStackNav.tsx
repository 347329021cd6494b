/*
 * Sets up a stack with one screen, Play, whose header has nothing on its left; the screen layout
 * and the other options are those that the app defines for its stacks.
 */
import {routes} from '@app/constants/routes'
import type {PlayRoutes} from '@app/navigation/routes'
import {screenLayout} from '@app/navigation/screenLayout'
import {defaultScreenOptions} from '@app/navigation/screenOptions'
import {createStackNavigator} from '@platform/stack'
import {Play} from './Play'

const {Navigator, Screen} = createStackNavigator<PlayRoutes>()

export function PlayStackNav() {
  return (
    <Navigator screenLayout={screenLayout} screenOptions={defaultScreenOptions}>
      <Screen
        name={routes.Home}
        component={Play}
        options={{headerLeft: () => null}}
      />
    </Navigator>
  )
}
