/*
 * Sets up the stack of the bets section. BetTabs is the first screen and shows nothing at the left
 * of its header; SeeMoreScreen goes on top when a card's SeeMore strip navigates to it with its
 * params.
 */
import {routes} from '@app/constants/routes'
import type {BetsRoutes} from '@app/navigation/routes'
import {screenLayout} from '@app/navigation/screenLayout'
import {defaultScreenOptions} from '@app/navigation/screenOptions'
import {createStackNavigator} from '@platform/stack'
import {BetTabs} from './BetTabs'
import {SeeMoreScreen} from './seeMore/SeeMoreScreen'

const {Navigator, Screen} = createStackNavigator<BetsRoutes>()

export function BetsStackNav() {
  return (
    <Navigator screenLayout={screenLayout} screenOptions={defaultScreenOptions}>
      <Screen
        name={routes.Bets}
        component={BetTabs}
        options={{headerLeft: () => null}}
      />
      <Screen name={routes.SeeMoreScreen} component={SeeMoreScreen} />
    </Navigator>
  )
}
