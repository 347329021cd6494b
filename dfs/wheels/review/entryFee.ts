import Decimal from 'decimal.js'

/** All amounts here are cents. */

export const DEFAULT_FEES: readonly number[] = [100, 500, 1000, 2000, 5000]

type Limits = {minEntryFee: number; maxEntryFee: number}

/** The configured fees to choose from, smallest first. */
export const feePresets = (configured: unknown): number[] =>
  (Array.isArray(configured) ? configured : DEFAULT_FEES)
    .filter((fee): fee is number => Number.isSafeInteger(fee))
    .sort((one, other) => one - other)

/**
 * A player who may stake less than the second preset has hardly a choice: the most
 * that is possible is chosen for them, and changed by typing or not at all.
 */
export function onlyFee(
  presets: readonly number[],
  {minEntryFee, maxEntryFee}: Limits,
): {fee: Decimal; isFixed: boolean} | undefined {
  const threshold = presets[1] ?? presets[0]
  const hasChoice = threshold !== undefined && maxEntryFee >= threshold
  if (maxEntryFee <= 0 || hasChoice) return
  return {
    fee: new Decimal(maxEntryFee),
    isFixed: minEntryFee === maxEntryFee && maxEntryFee === presets[0],
  }
}

/** The most that a fee can win, to the fraction of a cent. */
export const winUpTo = (fee: Decimal.Value, maxMultiplier: number): number =>
  new Decimal(fee).times(maxMultiplier).toNumber()
