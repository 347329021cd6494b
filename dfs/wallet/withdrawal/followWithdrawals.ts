/*
 * Looks again at confirmed withdrawals that are still in the ledger. One that was paid out is
 * ended as paid; one still unpaid after LONGEST_BOOKING loses its confirmation and the player
 * hears of it; otherwise it stays, with a single warning.
 */
import {LONGEST_BOOKING} from '@dfs/services/longestBooking'
import {rememberPlayer} from '@dfs/services/signedInUser'
import {clock} from '@platform/clock'
import type {UnderWay} from '@platform/ledger'
import {tellEnd} from '../tellEnd'
import {takeBack, tellPayment} from '../tellPayment'
import {
  endAsPaid,
  isPaidOut,
  type SentWithdrawal,
  sentWithdrawals,
} from './sentWithdrawals'

const TEXTS = 'wallet.withdrawals.errors'

/** One that isn't confirmed waits for the player, or for the next one. */
async function follow(
  withdrawal: UnderWay<SentWithdrawal>,
): Promise<{isOver: false} | undefined> {
  const {amount, confirmation} = withdrawal.sent
  if (!confirmation) return
  const isSamePlayer = rememberPlayer()
  // A failed look becomes undefined, not false. Only a definite false may lead to "not paid"
  // below, so a network error can't declare a withdrawal over.
  const isPaid = await isPaidOut(withdrawal).catch(() => undefined)
  if (!isSamePlayer()) return
  if (isPaid) return endAsPaid(withdrawal).then(() => undefined)

  const isOver =
    isPaid === false && clock.now() - confirmation.at > LONGEST_BOOKING
  if (isOver) {
    await sentWithdrawals.note(withdrawal, {confirmation: undefined})
    const i18nKey = `${TEXTS}.notPaid`
    const additionalOptions = {amount}
    takeBack('withdrawal')
    tellEnd(withdrawal, {type: 'error', i18nKey, additionalOptions})
    return
  }
  // The mark is stored before the warning is shown, so later looks at the same confirmation stay
  // silent.
  if (!confirmation.isTold) {
    const told = {...confirmation, isTold: true} as const
    await sentWithdrawals.note(withdrawal, {confirmation: told})
    tellUnconfirmed()
  }
  return {isOver: false}
}

export const tellUnconfirmed = () =>
  tellPayment('withdrawal', {
    type: 'warning',
    i18nKey: `${TEXTS}.unconfirmed`,
    autoDismiss: false,
  })

/** Looks once whether what was confirmed without an answer has been paid out. */
export const followWithdrawals = () => sentWithdrawals.eachInTurn(follow)
