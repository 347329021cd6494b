import {useRedux} from '@app/store'
import {onDemand, TryLater} from './onDemand'

const SSEListener = onDemand(
  () => import('@app/live/SSEListener').then(module => module.SSEListener),
  TryLater,
)

/** Follows the live events from the moment that there is a session. */
export function LiveEvents() {
  const isSignedIn = useRedux(state => !!state.token.accessToken)
  return isSignedIn && <SSEListener />
}
