import {routes} from '@app/constants/routes'
import {Home} from '@app/home/Home'
import {HeaderRightToLeagueSettings} from '@app/navigation/headerButtons'
import {laterScreen} from '@app/navigation/laterScreen'
import type {HomeRoutes} from '@app/navigation/routes'
import {screenLayout} from '@app/navigation/screenLayout'
import {defaultScreenOptions} from '@app/navigation/screenOptions'
import {createStackNavigator} from '@react-navigation/stack'
import {EmptyLogout} from './EmptyLogout'

const {Navigator, Screen} = createStackNavigator<HomeRoutes>()

const LeagueHome = laterScreen('LeagueHome')
const JoinLeague = laterScreen('JoinLeague')
const CreateLeague = laterScreen('CreateLeague')
const TrifectaWebView = laterScreen('TrifectaWebView')

export function HomeStackNavigator() {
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
