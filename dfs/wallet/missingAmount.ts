import {type Amount, toDecimal} from '@dfs/formats/decimals'
import type Decimal from 'decimal.js'

/** What a deposit must bring for a fee, in cents; nothing without a fee. */
export function missingAmount(
  fee: Amount,
  balance: Amount,
): Decimal | undefined {
  if (!fee) return undefined
  return toDecimal(fee).minus(toDecimal(balance ?? 0))
}
