/*
 * Publishes an event to the backend's streams, with the current game's contest id as its interest.
 */
import type {Backend} from '../Backend'

/** To everybody who follows the game. */
export function tell(backend: Backend, event: string, data: object = {}): void {
  const {contestId} = backend.world.elimination
  backend.streams.publish({
    kind: 'contest',
    event,
    data: {contestId, ...data},
    interest: contestId,
  })
}
