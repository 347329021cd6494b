import {res} from '@app/constants/res'
import type {RootRoutes} from '@app/navigation/routes'
import {deviceEvents} from '@platform/deviceEvents'
import {StackActions, useNavigation} from '@react-navigation/native'

const {BottomTabNavigator, Home, LobbyHome} = res.Navigation

/** Tells the home screen that every question is answered, and goes back to it. */
export function useLeaveForHome(): () => void {
  const navigation = useNavigation()
  return () => {
    deviceEvents.emit('onboardingComplete')
    const home: RootRoutes['BottomTabNavigator'] = {
      screen: LobbyHome,
      params: {screen: Home},
    }
    navigation.dispatch(StackActions.popTo(BottomTabNavigator, home))
  }
}
