import {type Amount, toDecimal} from '@dfs/formats/decimals'
import type Decimal from 'decimal.js'

/** With which amount the screen opens; all in cents. */
export function startAmount({
  wanted,
  configured,
  defaults,
  min,
}: {
  /** By whoever opened the screen, such as what an entry still costs. */
  wanted?: Amount
  configured: unknown
  defaults: readonly number[]
  min: number
}): Decimal {
  if (wanted === undefined || wanted === null) {
    return toDecimal(
      typeof configured === 'number' ? configured : (defaults[0] ?? min),
    )
  }
  const amount = toDecimal(wanted)
  if (amount.lessThan(min)) return toDecimal(min)
  // Players deposit whole dollars.
  return amount.dividedBy(100).ceil().times(100)
}
