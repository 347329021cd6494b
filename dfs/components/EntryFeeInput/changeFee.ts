import {type Amount, toDecimal} from '@dfs/formats/decimals'
import Decimal from 'decimal.js'

export type FeeLimits = {min?: Amount; max?: Amount}

type FeeChange = {
  /** What the field shows from now on. */
  text: string
  /** In cents; null while the field is empty. */
  fee: Decimal | null
  /** Missing when the limits had no say. */
  exceededMax?: boolean
}

/** The shortest text that can't be on its way to a minimum under a dollar, as in "0.10". */
const FULL_CENTS = 4

export function dollars(cents: Amount): string {
  const amount = toDecimal(cents).div(100)
  return amount.isNaN() ? '' : amount.toFixed()
}

/** What a typed text does to the fee; nothing for one that is no amount. */
export function changeFee(
  typed: string,
  limits: FeeLimits,
): FeeChange | undefined {
  const text = typed.replace(/[^\d.]/g, '')
  const [, decimals = '', ...more] = text.split('.')
  if (more.length > 0 || decimals.length > 2) return undefined
  if (!text) return {text, fee: null}

  const fee = new Decimal(text === '.' ? 0 : text).mul(100)
  const min = toDecimal(limits.min)
  const max = toDecimal(limits.max)
  const hasLimits = [min, max].every(limit => !limit.isNaN() && !limit.isZero())
  if (!hasLimits) return {text, fee}

  if (fee.gt(max)) return {text: dollars(max), fee: max, exceededMax: true}
  const isUnderway = min.lt(100) && text.length < FULL_CENTS
  if (fee.lt(min) && !isUnderway) {
    return {text: min.div(100).toFixed(2), fee: min, exceededMax: false}
  }
  return {text, fee, exceededMax: false}
}
