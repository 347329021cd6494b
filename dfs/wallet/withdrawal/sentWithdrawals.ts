import {LONGEST_BOOKING} from '@dfs/services/longestBooking'
import {rememberPlayer} from '@dfs/services/signedInUser'
import {ledger, type UnderWay} from '@platform/ledger'
import {isOfItsTime, readAllMovements} from '../movements'
import {readBalanceSoon} from '../readBalance'
import {tellEnd} from '../tellEnd'
import {takeBack} from '../tellPayment'

export type SentWithdrawal = {
  /** In cents. */
  amount: number
  /** The server's, once it has answered. */
  withdrawalId?: string
  /** From then on its money may leave. */
  confirmation?: {
    /** By the server's clock, in milliseconds. */
    at: number
    /** What was there before it. */
    known: readonly string[]
    /** The player knows that it is still under way. */
    isTold?: true
  }
}

/** The server holds one at a time, until it is confirmed or called off. */
export const sentWithdrawals = ledger.book<SentWithdrawal>('withdrawal')

/** Rejects when the server doesn't tell. */
export async function isPaidOut({
  userId,
  sentAt,
  sent: {amount, confirmation},
}: UnderWay<SentWithdrawal>): Promise<boolean> {
  if (!confirmation) return false
  const {at, known} = confirmation
  const own = {others: known, from: sentAt, until: at + LONGEST_BOOKING}
  const moved = (await readAllMovements(userId)).filter(movement =>
    isOfItsTime(movement, own),
  )
  // A part may have gone back to a card.
  const paid = moved
    .filter(it => it.amount < 0 && /withdraw|refund/i.test(it.description))
    .reduce((sum, movement) => sum - movement.amount, 0)
  return paid >= amount
}

/** For one whose confirmation got no clear answer. */
export async function endAsPaid(
  withdrawal: UnderWay<SentWithdrawal>,
): Promise<void> {
  const isSamePlayer = rememberPlayer()
  await readBalanceSoon()
  if (!isSamePlayer() || !(await sentWithdrawals.close(withdrawal))) return
  const {amount} = withdrawal.sent
  takeBack('withdrawal')
  tellEnd(withdrawal, {
    type: 'success',
    i18nKey: 'wallet.withdrawals.earlierConfirmed',
    additionalOptions: {amount},
  })
}
