import {
  type PaymentMethod,
  PaymentTransactionStatuses,
} from '@dfs/enums/payments'
import {services} from '@dfs/services'
import {LONGEST_BOOKING} from '@dfs/services/longestBooking'
import {clock} from '@platform/clock'
import {ledger, type UnderWay} from '@platform/ledger'
import {type KnownMovements, movementsSince} from '../movements'

export type SentDeposit = {
  method: PaymentMethod
  /** In cents. */
  amount: number
  /** What was there before it. */
  known: KnownMovements
  /** The server's number, once it has answered. */
  transactionId?: string
  /**
   * The provider's, for a bank or Venmo: when it was last opened or has said that the player has
   * paid, by the server's clock, in milliseconds.
   */
  page?: {isPaid: boolean; at: number}
  /** The payment provider's own number, once that page has told it. */
  paymentId?: string
  /** The money may have moved all the same: a browser may send a request twice. */
  isRefused?: true
  /** The player knows that it is still under way. */
  isTold?: true
}

export const sentDeposits = ledger.book<SentDeposit>('deposit')

/** In milliseconds, from a charge until the history shows its money. */
const LONGEST_SETTLING = 10_000
/** In milliseconds, from the last word of a provider's page until the bank's money has come. */
const LONGEST_TRANSFER = 3 * 24 * 60 * 60_000

/** How often its money has come. "missing": it hasn't, and won't. */
export type DepositEnd = 'once' | 'twice' | 'missing'

const {completed, denied, failed} = PaymentTransactionStatuses

async function statusOf(userId: string, sent: SentDeposit) {
  const {paymentService} = services
  const {transactionId, paymentId} = sent
  if (transactionId) {
    return (await paymentService.getTransaction({userId, transactionId})).status
  }
  if (!paymentId) return
  const payment = {userId, pnmPaymentIdentifier: paymentId}
  return (await paymentService.getTransactionByTransactionId(payment)).status
}

/**
 * A provider's page was opened for it and hasn't told what came of it: perhaps it was left, and
 * nothing was paid at all.
 */
export const isOnPage = ({sent}: UnderWay<SentDeposit>) =>
  sent.page?.isPaid === false

/** By the server's clock, in milliseconds: it books what was surely sent no later. */
const lastBooking = ({sentAt, sent}: UnderWay<SentDeposit>) =>
  (sent.page?.at ?? sentAt) + LONGEST_BOOKING

/** The server may still book it, once more or for the first time. */
export const isRecent = (deposit: UnderWay<SentDeposit>) =>
  !isOnPage(deposit) && clock.now() < lastBooking(deposit)

/** Which way to pay a method or a movement's description names; nothing for a bank's. */
const wayOf = (text: string) => /card|paypal/i.exec(text)?.[0].toLowerCase()

/** Nothing while it is under way. Rejects when the server doesn't tell. */
export async function endOfDeposit(
  deposit: UnderWay<SentDeposit>,
): Promise<DepositEnd | undefined> {
  const {userId, sentAt, sent} = deposit
  const {amount, known, isRefused, page, transactionId, paymentId} = sent
  const status = await statusOf(userId, sent)
  if (status === failed || status === denied) return 'missing'
  if (status !== completed && (transactionId || paymentId)) return

  const until =
    page && !paymentId ? page.at + LONGEST_TRANSFER : lastBooking(deposit)
  const read = () => movementsSince({userId, known, from: sentAt, until})
  const reading = read().catch(read)
  // That it has come is certain then, and only whether it came twice is not.
  const moved = await (status ? reading.catch(() => []) : reading)
  const {length} = moved.filter(
    movement =>
      movement.amount === amount &&
      /deposit/i.test(movement.description) &&
      // The player may have left a bank's page and paid the same by another way.
      wayOf(movement.description) === wayOf(sent.method),
  )
  if (length > 1) return 'twice'
  if (status || length === 1) return 'once'
  const isOver = isRefused
    ? clock.now() > sentAt + LONGEST_SETTLING
    : clock.now() >= until
  return isOver ? 'missing' : undefined
}
