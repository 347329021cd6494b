import Decimal from 'decimal.js'

export type Amount = Decimal | number | string | null | undefined

const NOT_A_NUMBER = new Decimal(Number.NaN)

/**
 * What is missing or unreadable becomes a decimal that is no number, where the
 * decimal library itself would throw. Every comparison with it is false.
 */
export function toDecimal(value: Amount): Decimal {
  if (Decimal.isDecimal(value)) return value
  if (typeof value !== 'number' && typeof value !== 'string') {
    return NOT_A_NUMBER
  }
  try {
    return new Decimal(value)
  } catch {
    return NOT_A_NUMBER
  }
}
