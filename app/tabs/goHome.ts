import {routes} from '@app/constants/routes'
import type {HomeRoutes, Opener} from '@app/navigation/routes'

/**
 * Back to the home cards, from wherever the player is. The Play tab has a route
 * "Home" too, so the name alone may lead there.
 */
export function goHome(navigation: Opener, params?: HomeRoutes['Home']): void {
  navigation.navigate(
    routes.BottomTabNavigator,
    {
      screen: routes.LobbyHome,
      params: {screen: routes.Home, params, pop: true},
    },
    {pop: true},
  )
}
