import {PickEmPrizeTypes} from '@dfs/enums/entries'
import type {PayoutRow} from '@dfs/services/ContestService'
import type {PrizeQuote} from '@dfs/store/slices/pickEm'
import Decimal from 'decimal.js'

const ERRORS = 'pickSelection.multiLineReviewEntry.errors'

export type Legs = {count: number; minLegs: number; maxLegs: number}

/** Why the picks make no entry; nothing when they do. */
export function entryProblem(
  {count, minLegs, maxLegs}: Legs,
  {hasTeams, prizeType}: {hasTeams: boolean; prizeType: PickEmPrizeTypes},
): string | undefined {
  const hasLegs = minLegs <= count && count <= maxLegs
  if (hasLegs && hasTeams) return
  return !hasLegs && prizeType === PickEmPrizeTypes.flex
    ? `${ERRORS}.coverageLegs`
    : `${ERRORS}.invalidTeams`
}

/** The fees to choose from, in cents: what the player may still stake, smallest first. */
export function feePills(configured: unknown, maxEntryFee: number): Decimal[] {
  if (!Array.isArray(configured)) return []
  const fees = configured
    .filter(fee => Number.isSafeInteger(fee) && fee <= maxEntryFee)
    .sort((a, b) => a - b)
    .map(fee => new Decimal(fee))
  return fees.length > 1 ? fees : []
}

/** What pays, the most correct answers first. */
export const payoutLines = (quote: PrizeQuote | null | undefined) =>
  ((quote?.payouts ?? []) as PayoutRow[])
    .filter(({correctAnswers}) => correctAnswers > 0)
    .sort((a, b) => b.correctAnswers - a.correctAnswers)

/** Why a prize type pays nothing. */
export const noPayoutText = (
  prizeType: PickEmPrizeTypes,
  count: number,
  least: number | undefined,
): string =>
  `${ERRORS}.${prizeType}${count >= (least ?? 0) ? 'Payout' : 'Legs'}`
