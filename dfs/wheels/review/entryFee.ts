import Decimal from 'decimal.js'

/** All amounts here are cents, except the texts that a player types. */

export const DEFAULT_FEES: readonly number[] = [100, 500, 1000, 2000, 5000]

export type Limits = {minEntryFee: number; maxEntryFee: number}

/** The configured fees to choose from, smallest first. */
export const feePresets = (configured: unknown): number[] =>
  (Array.isArray(configured) ? configured : DEFAULT_FEES)
    .filter((fee): fee is number => Number.isSafeInteger(fee))
    .sort((one, other) => one - other)

export const inDollars = (fee: Decimal.Value): string =>
  new Decimal(fee).div(100).toFixed()

export type FeeLimit = 'chooseCustomAmount' | 'chooseCustomAmountMin'

export type TypedFee = {
  text: string
  /** Missing while nothing is typed. */
  fee: Decimal | null
  /** Which limit took the place of the typed amount. */
  limit?: FeeLimit
}

/** What a typed text makes of the fee; nothing when the text can't be accepted. */
export function typeFee(
  typed: string,
  {minEntryFee, maxEntryFee}: Limits,
): TypedFee | undefined {
  const text = typed.replace(/[^\d.]/g, '')
  if (!/^\d*(\.\d{0,2})?$/.test(text)) return
  if (!text) return {text, fee: null}

  const fee = new Decimal(text === '.' ? 0 : text).times(100)
  const cutTo = (cents: number, limit: FeeLimit): TypedFee => ({
    text: inDollars(cents),
    fee: new Decimal(cents),
    limit,
  })
  if (fee.gt(maxEntryFee)) return cutTo(maxEntryFee, 'chooseCustomAmount')
  if (fee.lt(minEntryFee)) return cutTo(minEntryFee, 'chooseCustomAmountMin')
  return {text, fee}
}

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
