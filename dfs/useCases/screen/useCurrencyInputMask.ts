// No screen uses it.

import {numberMask} from '@platform/masks'
import type Decimal from 'decimal.js'
import {useMemo} from 'react'

/** A mask that fills an amount from the right: "5" reads "$0.05", "500" reads "$5.00". */
export function useCurrencyInputMask({
  value,
  showDollarSign = true,
}: {
  /** Cents. */
  value: Decimal
  showDollarSign?: boolean
}) {
  const zeros = value.lt(10) ? '0.0' : value.lt(100) ? '0.' : ''
  const prefix = (showDollarSign ? '$' : '') + zeros
  return useMemo(
    () => numberMask({prefix, delimiter: ',', separator: '.', decimals: 2}),
    [prefix],
  )
}
