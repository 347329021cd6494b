import {LONGEST_BOOKING} from '@dfs/services/longestBooking'
import {rememberPlayer} from '@dfs/services/signedInUser'
import {makeLatest} from '@platform/async/latest'
import {sleep} from '@platform/async/timing'
import {followDeposits} from './deposit/followDeposits'
import {followWithdrawals} from './withdrawal/followWithdrawals'

/** In milliseconds, before each look. The last one comes when all is decided. */
const PAUSES = [3000, 7000, 20_000, 60_000, LONGEST_BOOKING - 60_000]

const latest = makeLatest()

/**
 * Follows what the signed-in player has deposited and withdrawn to its end, and tells of it.
 * For every moment at which the player is there again: sign-in, start and return.
 */
export const followPayments = ({isFirstLookOver = false} = {}) =>
  latest(async signal => {
    const isSamePlayer = rememberPlayer()
    for (const pause of isFirstLookOver ? PAUSES : [0, ...PAUSES]) {
      await sleep(pause)
      if (signal.aborted || !isSamePlayer()) return
      const [deposits, withdrawals] = await Promise.all([
        followDeposits(),
        followWithdrawals(),
      ])
      const isOpen = [...deposits, ...withdrawals].some(
        standing => standing === 'pending' || standing === 'recent',
      )
      if (!isOpen) return
    }
  })
