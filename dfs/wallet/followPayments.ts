import {LONGEST_BOOKING} from '@dfs/entries/bookings'
import {rememberPlayer} from '@dfs/services/signedInUser'
import {sleep} from '@platform/async/timing'
import {followDeposits} from './deposit/followDeposits'
import {followWithdrawals} from './withdrawal/followWithdrawals'

/** In milliseconds, before each look. The last one comes when all is decided. */
const PAUSES = [3000, 7000, 20_000, 60_000, LONGEST_BOOKING - 60_000]

let newest: object | undefined

/**
 * Follows what the signed-in player has deposited and withdrawn to its end, and tells of it.
 * For every moment at which the player is there again: sign-in, start and return.
 */
export async function followPayments({
  isFirstLookOver = false,
} = {}): Promise<void> {
  const isSamePlayer = rememberPlayer()
  const own = {}
  newest = own
  for (const pause of isFirstLookOver ? PAUSES : [0, ...PAUSES]) {
    await sleep(pause)
    if (newest !== own || !isSamePlayer()) return
    const [deposits, withdrawals] = await Promise.all([
      followDeposits(),
      followWithdrawals(),
    ])
    const isOpen = [...deposits, ...withdrawals].some(
      standing => standing === 'pending' || standing === 'recent',
    )
    if (!isOpen) return
  }
}
