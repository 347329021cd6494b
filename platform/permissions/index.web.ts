import {inTime} from '@platform/async/inTime'
import {answerOf, record} from '@platform/recorder'
import type {PermissionName, PermissionResult, Permissions} from './types'

export type {PermissionName, PermissionResult} from './types'

const LONGEST_WAIT_MS = 12_000

const RESULTS: Record<PermissionState, PermissionResult> = {
  granted: 'granted',
  denied: 'blocked',
  prompt: 'denied',
}

const prepared = (name: PermissionName) =>
  answerOf<PermissionResult | undefined>(`permissions.${name}`, undefined)

async function locationState(): Promise<PermissionResult> {
  if (!navigator.geolocation || !navigator.permissions) return 'unavailable'
  const {state} = await navigator.permissions.query({name: 'geolocation'})
  return RESULTS[state]
}

/** Browsers ask for the place when it is read, and know no other permission. */
export const permissions: Permissions = {
  async check(name) {
    const answer = prepared(name)
    if (answer) return answer
    return name === 'location' ? locationState() : 'unavailable'
  },

  async request(name) {
    record('permissions', 'request', {name})
    const given = prepared(name)
    if (given) return given
    if (name !== 'location' || !navigator.geolocation) return 'unavailable'
    const answer = new Promise<void>(resolve => {
      navigator.geolocation.getCurrentPosition(
        () => resolve(),
        () => resolve(),
      )
    })
    // A player may leave the browser's question standing.
    await inTime(answer, LONGEST_WAIT_MS, undefined)
    return locationState()
  },
}
