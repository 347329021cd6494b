import {type GolfRouteName, Navigation as routes} from '@app/constants/routes'
import {defaultScreenOptions} from '@app/navigation/screenOptions'
import {createStackNavigator} from '@react-navigation/stack'
import {Play} from './Play'

const {Navigator, Screen} =
  createStackNavigator<Record<GolfRouteName, object | undefined>>()

export function PlayStackNav() {
  return (
    <Navigator screenOptions={defaultScreenOptions}>
      <Screen
        name={routes.Home}
        component={Play}
        options={{headerLeft: () => null}}
      />
    </Navigator>
  )
}
