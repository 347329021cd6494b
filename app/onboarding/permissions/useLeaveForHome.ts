import {res} from '@app/constants/res'
import {deviceEvents} from '@platform/deviceEvents'
import {useNavigation} from '@react-navigation/native'

/** Tells the home screen that every question is answered, and goes there. */
export function useLeaveForHome(): () => void {
  const navigation = useNavigation()
  return () => {
    deviceEvents.emit('onboardingComplete')
    navigation.navigate(res.Navigation.Home)
  }
}
