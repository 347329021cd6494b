import {offlineError} from '@dfs/errors/offlineError'
import {type Attempt, makeAttempts} from '@dfs/services/makeAttempts'
import {useXpoint} from '@dfs/useCases/geolocation/useXpoint'
import {useHasLeft, useLeaving} from '@platform/navigation'
import {useRef} from 'react'
import {newestMovements} from '../movements'
import {lookAtEarlier} from './followDeposits'
import {STILL_PENDING} from './useDepositEnd'

const beginDeposit = makeAttempts()

/** Whether the player may deposit now, and here. Leaving the screen gives up. */
export function useDepositAttempt(fail: (error?: unknown) => void) {
  const {xpointCheck} = useXpoint()
  const hasLeft = useHasLeft()
  const newest = useRef<Attempt>(undefined)
  useLeaving(() => {
    if (newest.current?.giveUp()) fail(STILL_PENDING)
  })

  const refuse = (problem: unknown) => {
    fail(problem)
    return false
  }

  /** Otherwise the player has been told what stands in the way. */
  async function isFree(): Promise<boolean> {
    const offline = await offlineError()
    if (offline) return refuse(offline)
    const earlier = await lookAtEarlier()
    return earlier === 'recent' ? refuse(STILL_PENDING) : !earlier
  }

  return {
    isFree,

    /** Nothing while another one is on its way, perhaps from a screen that was left. */
    begin() {
      if (hasLeft()) return
      const own = beginDeposit()
      if (own) newest.current = own
      else fail(STILL_PENDING)
      return own
    },

    /** Nothing when the player may not pay here, can't be found or has left. */
    async locate(own: Attempt, onRefusal?: () => void) {
      if (!(await isFree())) return
      const reading = newestMovements()
      const check = await xpointCheck({onError: onRefusal})
      if (check.outcome !== 'allowed' || !own.isWanted()) return
      return {xpointToken: check.xpointResult.jwt, others: await reading}
    },
  }
}
