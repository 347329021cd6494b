// No screen uses it.

import {timeToTokenExpiration} from '@dfs/networking/tokens'
import {LONGEST_TIMER_MS} from '@platform/async/timing'

const HEAD_START_MS = 5000

/**
 * Milliseconds until the access token should be renewed: none for one that has
 * expired or can't be read. Undefined for one that never expires.
 */
export function refreshDelay(token: string): number | undefined {
  const left = timeToTokenExpiration({token, threshold: HEAD_START_MS})
  if (Number.isNaN(left)) return undefined
  return Math.min(Math.max(left, 0), LONGEST_TIMER_MS)
}
