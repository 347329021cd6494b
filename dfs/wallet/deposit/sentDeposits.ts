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
  /** The payment provider's own number, where the player pays on its page. */
  paymentId?: string
  /** The money may have moved all the same: a browser may send a request twice. */
  isRefused?: true
  /** The player knows that it is still under way. */
  isTold?: true
}

export const sentDeposits = ledger.book<SentDeposit>('deposit')

/** In milliseconds, from a charge until the history shows its money. */
const LONGEST_SETTLING = 10_000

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

/** The server may still book it, once more or for the first time. */
export const isRecent = ({sentAt}: UnderWay<SentDeposit>) =>
  clock.now() < sentAt + LONGEST_BOOKING

/** Nothing while it is under way. Rejects when the server doesn't tell. */
export async function endOfDeposit(
  deposit: UnderWay<SentDeposit>,
): Promise<DepositEnd | undefined> {
  const {userId, sentAt, sent} = deposit
  const {amount, known, isRefused, transactionId, paymentId} = sent
  const status = await statusOf(userId, sent)
  if (status === failed || status === denied) return 'missing'
  if (status !== completed && (transactionId || paymentId)) return

  const read = () => movementsSince({userId, known, from: sentAt})
  const reading = read().catch(read)
  // That it has come is certain then, and only whether it came twice is not.
  const moved = await (status ? reading.catch(() => []) : reading)
  const {length} = moved.filter(
    movement =>
      movement.amount === amount && /deposit/i.test(movement.description),
  )
  if (length > 1) return 'twice'
  if (status || length === 1) return 'once'
  const isOver = isRefused
    ? clock.now() > sentAt + LONGEST_SETTLING
    : !isRecent(deposit)
  return isOver ? 'missing' : undefined
}
