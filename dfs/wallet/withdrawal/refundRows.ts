/*
 * Lists what leaves the wallet as table rows and adds up the refunds within it. Both go through
 * sumOf, which drops signs, so -500 counts as 500. Rows come in a fixed order: the withdrawal,
 * cards, PayPal, Venmo, then ACH.
 */
import {WithdrawalMethods} from '@dfs/enums/payments'
import {toDecimal} from '@dfs/formats/decimals'
import type {WithdrawalRefunds} from '@dfs/services/PaymentService'
import type {I18NType} from '@dfs/setup/hostTypes'
import Decimal from 'decimal.js'

const TABLE = 'wallet.withdrawals.table'

const WITHDRAWAL_TEXTS: {[Method in WithdrawalMethods]?: string} = {
  [WithdrawalMethods.PAYPAL]: `${TABLE}.withdrawalPaypal`,
  [WithdrawalMethods.INTERCHECKS]: `${TABLE}.withdrawalInterchecks`,
  [WithdrawalMethods.ACH]: `${TABLE}.withdrawalACH`,
  [WithdrawalMethods.VENMO]: `${TABLE}.withdrawalVenmo`,
}

export type RefundRow = {
  text: I18NType
  /** In cents. */
  amount: Decimal
}

type Refund = {amount: number}

/** Refunds may come with a sign. */
const sumOf = (refunds: readonly Refund[]) =>
  refunds.reduce(
    (sum, {amount}) => sum.plus(toDecimal(amount).abs()),
    new Decimal(0),
  )

/** Everything that goes back to where deposits came from. */
export const refundedIn = (refunds: WithdrawalRefunds): Decimal =>
  sumOf(
    [refunds.creditCards, refunds.paypal, refunds.achs, refunds.venmos].flatMap(
      list => list ?? [],
    ),
  )

/** What leaves the wallet, by where it goes. */
export function refundRows({
  withdrawalAmount,
  withdrawalMethod,
  creditCards,
  paypal,
  achs,
  venmos,
}: WithdrawalRefunds & {
  withdrawalAmount: Decimal
  withdrawalMethod: WithdrawalMethods
}): RefundRow[] {
  const rows: RefundRow[] = []
  const add = (text: I18NType, amount: Decimal) => rows.push({text, amount})

  // When everything is refunded nothing goes to a chosen method, so the rows start with the
  // refunds.
  if (withdrawalMethod !== WithdrawalMethods.FULLY_REFUNDED) {
    const i18nKey = WITHDRAWAL_TEXTS[withdrawalMethod]
    add({i18nKey}, withdrawalAmount.abs())
  }
  const cards = creditCards ?? []
  // A Set keeps the order of first appearance, so each card shows up once, where its first refund
  // stood. Refunds of 300 and -200 to one card make a single row of 500.
  for (const id of new Set(cards.map(card => card.paymentMethodId))) {
    const refunds = cards.filter(card => card.paymentMethodId === id)
    const lastDigits = refunds[0]?.lastDigits
    const additionalOptions = {lastDigits}
    add({i18nKey: `${TABLE}.refundCard`, additionalOptions}, sumOf(refunds))
  }
  // A missing list sums to zero, and zero gives no row.
  const toPayPal = sumOf(paypal ?? [])
  if (toPayPal.greaterThan(0)) add({i18nKey: `${TABLE}.refundPaypal`}, toPayPal)
  const toVenmo = sumOf(venmos ?? [])
  if (toVenmo.greaterThan(0)) add({i18nKey: `${TABLE}.refundVenmo`}, toVenmo)
  // ACH refunds aren't merged: 300 and -200 give two rows, of 300 and 200.
  for (const refund of achs ?? []) {
    add({i18nKey: `${TABLE}.refundACH`}, sumOf([refund]))
  }
  return rows
}
