import {Navigation as routes} from '@app/constants/routes'
import type {NavigationProp} from '@react-navigation/native'

type Navigation = Pick<
  NavigationProp<ReactNavigation.RootParamList>,
  'navigate'
>

/**
 * Back to the home cards, from wherever the player is. The Play tab has a route
 * "Home" too, so the name alone may lead there.
 */
export function goHome(navigation: Navigation, params?: object): void {
  navigation.navigate(
    routes.BottomTabNavigator,
    {
      screen: routes.LobbyHome,
      params: {screen: routes.Home, params, pop: true},
    },
    {pop: true},
  )
}
