/*
 * Puts the offers screen into a stack navigator of its own, with the layout and options shared
 * from the navigation folder.
 */
import {routes} from '@app/constants/routes'
import type {RewardRoutes} from '@app/navigation/routes'
import {screenLayout} from '@app/navigation/screenLayout'
import {defaultScreenOptions} from '@app/navigation/screenOptions'
import {createStackNavigator} from '@platform/stack'
import {Reward} from './Reward'

/**
 * Made once for the module: created during a render, it would be a new component each time and
 * remount its screen.
 */
const {Navigator, Screen} = createStackNavigator<RewardRoutes>()

export function RewardStackNav() {
  return (
    <Navigator screenLayout={screenLayout} screenOptions={defaultScreenOptions}>
      <Screen name={routes.RewardStack} component={Reward} />
    </Navigator>
  )
}
