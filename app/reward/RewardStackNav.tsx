import {type GolfRouteName, Navigation as routes} from '@app/constants/routes'
import {defaultScreenOptions} from '@app/navigation/screenOptions'
import {createStackNavigator} from '@react-navigation/stack'
import {Reward} from './Reward'

const {Navigator, Screen} =
  createStackNavigator<Record<GolfRouteName, object | undefined>>()

export function RewardStackNav() {
  return (
    <Navigator screenOptions={defaultScreenOptions}>
      <Screen name={routes.RewardStack} component={Reward} />
    </Navigator>
  )
}
