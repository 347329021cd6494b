import {currencyStringToCents} from '@dfs/formats/money'
import Decimal from 'decimal.js'

/** In cents. */
export const MINIMUM_WITHDRAWAL = new Decimal(1000)

/** The text is what a player types, in dollars; without a maximum nothing may go. */
export function isWithdrawalAboveLimit(
  text: string,
  max: Decimal | undefined,
): boolean {
  return !max || currencyStringToCents(text).greaterThan(max)
}

/** A text that is no amount is below any minimum. */
export function isWithdrawalBelowLimit(text: string, min: Decimal): boolean {
  return !currencyStringToCents(text).greaterThanOrEqualTo(min)
}

export type WithdrawalProblem = 'aboveLimit' | 'belowLimit'

export function withdrawalProblem(
  text: string,
  withdrawable: Decimal | undefined,
): WithdrawalProblem | undefined {
  if (isWithdrawalAboveLimit(text, withdrawable)) return 'aboveLimit'
  if (isWithdrawalBelowLimit(text, MINIMUM_WITHDRAWAL)) return 'belowLimit'
}
