import {type Amount, toDecimal} from '@dfs/formats/decimals'
import Decimal from 'decimal.js'

/** In cents. */
type FeeLimits = {min?: Amount; max?: Amount}

/** In cents; null while nothing is typed. */
export type Fee = Decimal | null

export function dollars(cents: Amount): string {
  const amount = toDecimal(cents).div(100)
  return amount.isNaN() ? '' : amount.toFixed()
}

/** What a typed text says; nothing for one that is no amount. */
export function readFee(typed: string): {text: string; fee: Fee} | undefined {
  const text = typed.replace(/[^\d.]/g, '')
  if (!/^\d*(\.\d{0,2})?$/.test(text)) return
  if (!text) return {text, fee: null}
  return {text, fee: new Decimal(text === '.' ? 0 : text).mul(100)}
}

export type AtLimit = {limit: keyof FeeLimits; fee: Decimal; text: string}

/** The limit that takes the place of a fee beyond it. Both have to be known. */
export function atLimit(fee: Fee, limits: FeeLimits): AtLimit | undefined {
  const min = toDecimal(limits.min)
  const max = toDecimal(limits.max)
  const areKnown = [min, max].every(limit => !limit.isNaN() && !limit.isZero())
  if (!fee || !areKnown) return
  if (fee.gt(max)) return {limit: 'max', fee: max, text: dollars(max)}
  if (fee.lt(min)) {
    return {limit: 'min', fee: min, text: min.div(100).toFixed(2)}
  }
}
