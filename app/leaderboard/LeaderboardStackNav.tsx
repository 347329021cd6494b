import {type GolfRouteName, Navigation as routes} from '@app/constants/routes'
import {defaultScreenOptions} from '@app/navigation/screenOptions'
import {createStackNavigator} from '@react-navigation/stack'
import {LeaderboardHome} from './LeaderboardHome'

const {Navigator, Screen} =
  createStackNavigator<Record<GolfRouteName, object | undefined>>()

const CURRENT = {useCurrent: true}

export function LeaderboardStackNav() {
  return (
    <Navigator screenOptions={defaultScreenOptions}>
      <Screen
        name={routes.Leaderboard}
        component={LeaderboardHome}
        initialParams={CURRENT}
        options={{headerLeft: () => null}}
      />
    </Navigator>
  )
}
