import type {PickEmPrizeTypes} from '@dfs/enums/entries'
import type {PrizeQuote} from '@dfs/store/slices/pickEm'

const TEXTS = 'pickSelection.multiLineBottomBar'

export type BarState = {
  prizeType: PickEmPrizeTypes
  /** How many picks the entry has; the server's count once there is a quote. */
  legs: number
  minLegs: number
  isLoading: boolean
  hasFailed: boolean
  quote?: PrizeQuote | null
}

export function legsOf(
  quote: PrizeQuote | null | undefined,
  picks: number,
): number {
  const [first] = (quote?.payouts ?? []) as {eligibleAnswers?: number}[]
  return first?.eligibleAnswers ?? picks
}

/** What keeps the picks from being an entry; nothing when they are one. */
export function missingText({
  prizeType,
  legs,
  minLegs,
  isLoading,
  hasFailed,
  quote,
}: BarState):
  | {
      i18nKey: string
      additionalOptions?: {count: number; remainingLegsTillValid: number}
    }
  | undefined {
  const hasLegs = legs >= minLegs
  const isInvalid = !isLoading && hasLegs && !quote
  if (hasLegs && !isInvalid) return
  if (hasFailed) return {i18nKey: `${TEXTS}.unableToLoad`}
  if (isInvalid) return {i18nKey: `${TEXTS}.${prizeType}.invalidMultiplier`}
  const count = minLegs - legs
  return count === 1
    ? {i18nKey: `${TEXTS}.${prizeType}.makeMorePicksWithCount_one`}
    : {
        i18nKey: `${TEXTS}.${prizeType}.makeMorePicksWithCount`,
        additionalOptions: {remainingLegsTillValid: count, count},
      }
}
