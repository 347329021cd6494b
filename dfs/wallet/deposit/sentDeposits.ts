import {PaymentMethod} from '@dfs/enums/payments'
import {LONGEST_BOOKING} from '@dfs/services/longestBooking'
import {clock} from '@platform/clock'
import {ledger, type UnderWay} from '@platform/ledger'
import type {Claims} from '@platform/ledger/claims'
import type {Told} from '@platform/ledger/settle'

export type SentDeposit = Claims & {
  method: PaymentMethod
  /** In cents. */
  amount: number
  /** The server's number, once it has answered. */
  transactionId?: string
  /**
   * When a provider's page, for a bank or Venmo, has said that the player has paid. By the
   * server's clock, in milliseconds.
   */
  paidAt?: number
  /** The payment provider's own number, once that page has told it. */
  paymentId?: string
  /** The money may have moved all the same: a browser may send a request twice. */
  isRefused?: true
  told?: Told
}

export type DepositUnderWay = UnderWay<SentDeposit>

export const sentDeposits = ledger.book<SentDeposit>('deposit')

/**
 * A provider's page was opened for it and hasn't told what came of it: perhaps it was left, and
 * nothing was paid at all.
 */
export const isOnPage = ({method, paidAt}: SentDeposit) =>
  method === PaymentMethod.MONEYLINE && !paidAt

/** By the server's clock, in milliseconds: it books what was surely sent no later. */
export const lastBooking = ({sentAt, sent}: DepositUnderWay) =>
  (sent.paidAt ?? sentAt) + LONGEST_BOOKING

/** The server may still book it, once more or for the first time. */
export const isRecent = (deposit: DepositUnderWay) =>
  !isOnPage(deposit.sent) &&
  deposit.sent.told !== 'done' &&
  clock.now() < lastBooking(deposit)
