import {res} from '@app/constants/res'
import type {StackNavigation} from '@app/navigation/routes'
import {deviceEvents} from '@platform/deviceEvents'
import {useNavigation} from '@react-navigation/native'

const {BottomTabNavigator, Home, LobbyHome} = res.Navigation

/** Tells the home screen that every question is answered, and goes back to it. */
export function useLeaveForHome(): () => void {
  const navigation = useNavigation<StackNavigation>()
  return () => {
    deviceEvents.emit('onboardingComplete')
    navigation.popTo(BottomTabNavigator, {
      screen: LobbyHome,
      params: {screen: Home},
    })
  }
}
