import {PaymentMethod, PaymentTransactionStatuses} from '@dfs/enums/payments'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {services} from '@dfs/services'
import type {WalletTransaction} from '@dfs/services/clientBackend/documents/wallet'
import {inTime} from '@platform/async/inTime'
import {clock} from '@platform/clock'
import {claim, shareOf} from '@platform/ledger/claims'
import type {Standing} from '@platform/ledger/settle'
import countBy from 'lodash/countBy'
import difference from 'lodash/difference'
import groupBy from 'lodash/groupBy'
import map from 'lodash/map'
import sortBy from 'lodash/sortBy'
import {isOfItsTime, readAllMovements} from '../movements'
import {
  type DepositUnderWay,
  isOnPage,
  lastBooking,
  type SentDeposit,
  sentDeposits,
} from './sentDeposits'

/** In milliseconds, from a charge until the history shows its money. */
const LONGEST_SETTLING = 10_000
/** In milliseconds, from the last word of a provider's page until the bank's money has come. */
const LONGEST_TRANSFER = 3 * 24 * 60 * 60_000
/** In milliseconds, for a history that tells only whether the money came twice. */
const LONGEST_READ = 2000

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

/** By the server's clock, in milliseconds: what comes later isn't its money. */
const lastMovement = (deposit: DepositUnderWay) => {
  const {method, paidAt, paymentId} = deposit.sent
  return method === PaymentMethod.MONEYLINE && !paymentId
    ? (paidAt ?? deposit.sentAt) + LONGEST_TRANSFER
    : lastBooking(deposit)
}

/** Which way to pay a method or a movement's description names; nothing for a bank's. */
const wayOf = (text: string) => /card|paypal/i.exec(text)?.[0].toLowerCase()

/** The player's own money, not what the house adds to it. */
const isPaidIn = (text: string) =>
  /deposit/i.test(text) && !/match|bonus/i.test(text)

/** Whether it may be the deposit's money. */
function mayBe(movement: WalletTransaction, deposit: DepositUnderWay): boolean {
  const {sentAt: from, sent} = deposit
  const {others, amount, method} = sent
  const {description} = movement
  return (
    isOfItsTime(movement, {others, from, until: lastMovement(deposit)}) &&
    movement.amount === amount &&
    isPaidIn(description) &&
    // The player may have left a bank's page and paid the same by another way.
    wayOf(description) === wayOf(method)
  )
}

/** How often its money has come, as far as the history shows it. */
async function countMoney(
  {id, userId}: DepositUnderWay,
  hasCome: boolean,
): Promise<number> {
  const read = () => readAllMovements(userId)
  const movements = await read().catch(read)
  // One at a time, or two would take the same.
  return sentDeposits.alone('money', async () => {
    const deposits = await sentDeposits.list()
    const known = deposits.find(other => other.id === id)?.sent.booked ?? []
    // What has surely come goes before what may have, and a page that was left unpaid comes last.
    const inOrder = sortBy(deposits, other =>
      hasCome && other.id === id ? 0 : isOnPage(other.sent) ? 2 : 1,
    )
    const own = movements.filter(({_id}) => known.includes(_id))
    const free = difference(movements, own).reverse()
    // A bonus may be of the same amount: twice are two movements that say the same.
    const alike = Object.values(groupBy(free, 'description'))
    const found = alike.flatMap(some => shareOf({id}, inOrder, some, mayBe))
    const booked = [...own, ...found]
    if (found.length) await claim(sentDeposits, {id}, map(booked, '_id'))
    return Math.max(0, ...Object.values(countBy(booked, 'description')))
  })
}

/** What has become of it by now. Rejects when the server doesn't tell. */
export async function lookForDeposit({
  id,
}: {
  id: string
}): Promise<Standing<number>> {
  const deposit = (await sentDeposits.list()).find(other => other.id === id)
  if (!deposit) return {is: 'unknown'}
  const {userId, sentAt, sent} = deposit
  const {amount, isRefused, transactionId, paymentId} = sent
  const undone = {
    is: 'undone' as const,
    error: new NetworkingError({errorCode: 'wallet.1.content'}),
  }
  const status = await statusOf(userId, sent)
  if (status === failed || status === denied) return undone

  const hasCome = status === completed
  if (!hasCome && (transactionId || paymentId)) {
    return {is: 'pending', thing: amount}
  }
  const counting = countMoney(deposit, hasCome)
  // Whether it came twice can wait, that it has come can't.
  const times = hasCome
    ? await inTime(
        counting.catch(() => undefined),
        LONGEST_READ,
        undefined,
      )
    : await counting
  const end = isRefused ? sentAt + LONGEST_SETTLING : lastMovement(deposit)
  const isOver = clock.now() >= end
  if (times || hasCome) {
    const isTwice = times || isOver ? (times ?? 0) > 1 : undefined
    return {is: 'done', thing: amount, isTwice}
  }
  return isOver ? undone : {is: 'unknown'}
}
