import {TryLater} from '@platform/boundary/TryLater'
import {useSession} from '@platform/session/useSession'
import {onDemand} from './onDemand'
import {Unseen} from './Unseen'

const SSEListener = onDemand(
  () => import('@app/live/SSEListener').then(module => module.SSEListener),
  TryLater,
)

/** Follows the live events from the moment that there is a session. */
export function LiveEvents() {
  return (
    useSession() && (
      <Unseen>
        <SSEListener />
      </Unseen>
    )
  )
}
