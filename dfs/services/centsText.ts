import Decimal from 'decimal.js'

/** An amount of cents as a request carries it: plain digits, never "1e+21". */
export function centsText(amount: Decimal.Value): string {
  return new Decimal(amount).toFixed()
}
