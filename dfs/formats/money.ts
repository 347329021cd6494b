import Decimal from 'decimal.js'
import {type Amount, toDecimal} from './decimals'

const {ROUND_DOWN, ROUND_HALF_UP} = Decimal

/** Grouped in threes, with exactly this many decimals: "1,234.50". */
export function formatNumber({
  value,
  decimalPlaces = 2,
}: {
  value: Amount
  decimalPlaces?: number
}): string {
  const number = toDecimal(value)
  if (!number.isFinite()) return number.toString()
  const rounded = number.toDecimalPlaces(decimalPlaces, ROUND_HALF_UP)
  const sign = rounded.lessThan(0) ? '-' : ''
  const [whole = '', fraction] = rounded.abs().toFixed(decimalPlaces).split('.')
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',')
  return sign + grouped + (fraction ? `.${fraction}` : '')
}

export type CurrencyFormat = {
  value: Amount
  /** Otherwise the value is in dollars. */
  isCents?: boolean
  showDecimals?: boolean
  showDollarSign?: boolean
  /** Leaves the decimals out of whole dollars. */
  truncateDecimals?: boolean
  /** Shortens from a thousand ("$1.5k") or from a million ("$2.5 mill") on. */
  truncate?: 'k' | 'm'
}

export function formatCurrency({
  value,
  isCents = true,
  showDecimals = true,
  showDollarSign = true,
  truncateDecimals = false,
  truncate,
}: CurrencyFormat): string {
  const dollarSign = showDollarSign ? '$' : ''
  const amount = toDecimal(value)
  if (amount.isNaN()) return `${dollarSign}--`
  const dollars = isCents ? amount.dividedBy(100) : amount

  const short = truncate && shortened(dollars, truncate)
  if (short) {
    const decimalPlaces = short.value.isInteger() ? 0 : 1
    const text = formatNumber({value: short.value, decimalPlaces})
    return dollarSign + text + short.suffix
  }
  const isWhole = truncateDecimals && dollars.isInteger()
  const decimalPlaces = showDecimals && !isWhole ? 2 : 0
  const text = formatNumber({value: dollars, decimalPlaces})
  return text.replace(/^-?/, sign => sign + dollarSign)
}

function shortened(dollars: Decimal, truncate: 'k' | 'm') {
  if (truncate === 'm' && dollars.greaterThanOrEqualTo(1_000_000)) {
    return {value: dollars.dividedBy(1_000_000), suffix: ' mill'}
  }
  if (
    (truncate === 'k' || truncate === 'm') &&
    dollars.greaterThanOrEqualTo(1000)
  ) {
    return {value: dollars.dividedBy(1000), suffix: 'k'}
  }
}

export function centsToDollars(cents: Amount): number {
  return toDecimal(cents)
    .dividedBy(100)
    .toDecimalPlaces(2, ROUND_HALF_UP)
    .toNumber()
}

/** From typed dollars; no number when the text is none. */
export function currencyStringToCents(
  text: string | null | undefined,
): Decimal {
  if (!text) return new Decimal(0)
  return toDecimal(text).times(100).toDecimalPlaces(0, ROUND_HALF_UP)
}

/** The payout in cents, cut to whole ones. */
export function multiplyPayout(multiplier: Amount, amount: Amount): Decimal {
  return toDecimal(amount)
    .times(toDecimal(multiplier))
    .toDecimalPlaces(0, ROUND_DOWN)
}

export type DepositCheck = {
  isValid: boolean
  isAmountBelowMin: boolean
  isAmountAboveMax: boolean
  isAmountAboveUserLimit: boolean
}

/**
 * All in cents. The player's own limit is told apart and not part of `isValid`;
 * a limit of 0 is none.
 */
export function validateDeposits({
  depositAmount,
  min,
  max,
  userDepositLimit,
}: {
  depositAmount: Amount
  min: Amount
  max: Amount
  userDepositLimit?: Amount
}): DepositCheck {
  const amount = toDecimal(depositAmount)
  const limit = toDecimal(userDepositLimit)
  const isAmountBelowMin = amount.isNaN() || amount.lessThan(toDecimal(min))
  const isAmountAboveMax = amount.greaterThan(toDecimal(max))
  return {
    isValid: !isAmountBelowMin && !isAmountAboveMax,
    isAmountBelowMin,
    isAmountAboveMax,
    isAmountAboveUserLimit: !limit.isZero() && amount.greaterThan(limit),
  }
}
