/*
 * Replaces the backend's world and drops the faults, delays, logged requests and vendor calls
 * gathered so far.
 */
import type {Backend} from '../Backend'
import {makeWorld} from '../World'

export function resetBackend(backend: Backend): void {
  backend.world = makeWorld(backend.now())
  backend.faults.clear()
  backend.lateness.clear()
  backend.requests.clear()
  backend.vendorCalls.length = 0
  backend.streams.setHeartbeat({isBeating: true, everyMs: 30_000})
}
