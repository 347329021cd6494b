/*
 * Stacks the pages of the home tab, with the home cards at the bottom and leagues, the Trifecta
 * page and logout opening over them. Home and EmptyLogout are imported directly; the rest come
 * from laterScreens. goHome relies on Home being a route here when it pops back to the cards.
 */
import {routes} from '@app/constants/routes'
import {Home} from '@app/home/Home'
import {HeaderRightToLeagueSettings} from '@app/navigation/headerButtons'
import {
  CreateLeague,
  JoinLeague,
  LeagueHome,
  TrifectaWebView,
} from '@app/navigation/laterScreens'
import type {HomeRoutes} from '@app/navigation/routes'
import {screenLayout} from '@app/navigation/screenLayout'
import {defaultScreenOptions} from '@app/navigation/screenOptions'
import {createStackNavigator} from '@platform/stack'
import {EmptyLogout} from './EmptyLogout'

const {Navigator, Screen} = createStackNavigator<HomeRoutes>()

export function HomeStackNavigator() {
  // Home, as the first page, blanks headerLeft. EmptyLogout draws nothing and ends the session
  // once mounted, so navigating to that route is itself the logout.
  return (
    <Navigator
      initialRouteName={routes.Home}
      screenLayout={screenLayout}
      screenOptions={defaultScreenOptions}
    >
      <Screen
        name={routes.Home}
        component={Home}
        options={{headerLeft: () => null}}
      />
      <Screen
        name={routes.LeagueHome}
        component={LeagueHome}
        options={{headerRight: () => <HeaderRightToLeagueSettings />}}
      />
      <Screen name={routes.JoinLeague} component={JoinLeague} />
      <Screen name={routes.CreateLeague} component={CreateLeague} />
      <Screen
        name={routes.TrifectaWebView}
        component={TrifectaWebView}
        options={{headerShown: false}}
      />
      <Screen
        name={routes.EmptyLogout}
        component={EmptyLogout}
        options={{headerShown: false}}
      />
    </Navigator>
  )
}
