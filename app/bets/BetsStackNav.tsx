import {type GolfRouteName, Navigation as routes} from '@app/constants/routes'
import {defaultScreenOptions} from '@app/navigation/screenOptions'
import {createStackNavigator} from '@react-navigation/stack'
import {BetTabs} from './BetTabs'
import {SeeMoreScreen} from './seeMore/SeeMoreScreen'

const {Navigator, Screen} =
  createStackNavigator<Record<GolfRouteName, object | undefined>>()

export function BetsStackNav() {
  return (
    <Navigator screenOptions={defaultScreenOptions}>
      <Screen
        name={routes.Bets}
        component={BetTabs}
        options={{headerLeft: () => null}}
      />
      <Screen name={routes.SeeMoreScreen} component={SeeMoreScreen} />
    </Navigator>
  )
}
