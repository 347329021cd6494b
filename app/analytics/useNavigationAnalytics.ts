/*
 * Compares the current route's name with the last one seen and logs a difference. The caller has
 * to attach navigationRef and both handlers to the same container: handleOnReady notes the first
 * route without logging it, and handleStateChange starts from there.
 */
import {useNavigationContainerRef} from '@react-navigation/native'
import {managers} from '@services/registry/managers'
import {useRef} from 'react'

/** Logs each change of the route that is in sight. */
export function useNavigationAnalytics() {
  const navigationRef = useNavigationContainerRef()
  const loggingManager = managers.get('loggingManager')
  const seen = useRef<string>(undefined)
  const routeInSight = () => navigationRef.getCurrentRoute()?.name

  return {
    navigationRef,

    handleOnReady(): void {
      seen.current = routeInSight()
    },

    handleStateChange(): void {
      const fromRoute = seen.current
      const toRoute = routeInSight()
      // A change that keeps the route's name, such as new params, is not logged.
      if (toRoute !== fromRoute) {
        loggingManager.logNavigation({fromRoute, toRoute})
      }
      seen.current = toRoute
    },
  }
}
