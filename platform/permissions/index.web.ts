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

/** In this visit. Safari up to 18 goes on saying "prompt", and some browsers say nothing. */
let hasGivenPlace = false

async function locationState(): Promise<PermissionResult> {
  if (!navigator.geolocation) return 'unavailable'
  const said = await navigator.permissions
    ?.query({name: 'geolocation'})
    .catch(() => undefined)
  const state = said?.state ?? 'prompt'
  return state === 'prompt' && hasGivenPlace ? 'granted' : RESULTS[state]
}

/** A player may leave the browser's question standing. */
const readPlace = () =>
  inTime(
    new Promise<'given' | 'refused' | 'unknown'>(resolve => {
      navigator.geolocation.getCurrentPosition(
        () => resolve('given'),
        ({code, PERMISSION_DENIED}) =>
          resolve(code === PERMISSION_DENIED ? 'refused' : 'unknown'),
      )
    }),
    LONGEST_WAIT_MS,
    'unknown',
  )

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
    const place = await readPlace()
    if (place === 'unknown') return locationState()
    hasGivenPlace = place === 'given'
    return hasGivenPlace ? 'granted' : 'blocked'
  },
}
