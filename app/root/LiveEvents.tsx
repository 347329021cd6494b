import {useRedux} from '@app/store'
import {onDemand, TryLater} from './onDemand'

const SSEListener = onDemand(
  () => import('@app/live/SSEListener').then(module => module.SSEListener),
  TryLater,
)
const TrifectSSEListener = onDemand(
  () =>
    import('@app/live/TrifectSSEListener').then(
      module => module.TrifectSSEListener,
    ),
  TryLater,
)

/** Follows the live events from the moment that there is a session. */
export function LiveEvents() {
  const isSignedIn = useRedux(state => !!state.token.accessToken)
  if (!isSignedIn) return null
  return (
    <>
      <SSEListener />
      <TrifectSSEListener />
    </>
  )
}
