import {type GolfRouteName, routes} from '@app/constants/routes'
import {type ToastContent, usePeltoToast} from '@app/toast/PeltoToastProvider'
import {
  getFocusedRouteNameFromRoute,
  useNavigation,
  useNavigationState,
  useRoute,
} from '@react-navigation/native'
import {useEffect} from 'react'

/** Tells the toast for new questions where the player is. */
export function useToastPlace(): void {
  const navigation = useNavigation<ToastContent['navigation']>()
  const {key} = useRoute()
  // Another tab changes the state, but not the route that this screen is given.
  const focusedRoute = useNavigationState(state => {
    const own = state.routes.find(route => route.key === key)
    return (own && getFocusedRouteNameFromRoute(own)) ?? routes.Home
  }) as GolfRouteName
  const routeLength = useNavigationState(state => state.routes.length)
  const {showToast} = usePeltoToast()

  useEffect(() => {
    showToast(true, {navigation, routeLength, focusedRoute})
  }, [showToast, navigation, routeLength, focusedRoute])
}
