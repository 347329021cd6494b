/*
 * Turns payout tables into one quote per prize type. A table that fails isValidMultiplier gives
 * null instead of a quote, and the wheel, which has a table for each boost, is quoted from its
 * highest one.
 */
import type {PayoutRow, PrizesPerGroup} from '@dfs/services/ContestService'
import type {PickEmRecord, PrizeQuote} from '@dfs/store/slices/pickEm'
import maxBy from 'lodash/maxBy'
import minBy from 'lodash/minBy'

type PrizeData = NonNullable<PickEmRecord['prizeData']>
type Factors = {[PrizeType in keyof PrizeData]?: number}

const isAllCorrect = ({correctAnswers, eligibleAnswers}: PayoutRow) =>
  correctAnswers === eligibleAnswers

/** Only a table that pays most, and more than the stake, when all is right. */
export function isValidMultiplier(rows: readonly PayoutRow[]): boolean {
  // If several rows are all correct, the last one counts: multipliers 5 and then 1 are judged by
  // the 1, and fail.
  const best = rows.findLast(isAllCorrect)
  const others = rows.filter(row => !isAllCorrect(row))
  return (
    !!best &&
    best.multiplier > Math.max(1, ...others.map(({multiplier}) => multiplier))
  )
}

function quoteOf(
  payouts: PayoutRow[],
  correlationFactor: number | undefined,
): PrizeQuote | null {
  if (!isValidMultiplier(payouts)) return null
  return {
    payouts,
    correlationFactor,
    maxMultiple: Math.max(...payouts.map(({multiplier}) => multiplier)),
    exceededMaxMultiplier: payouts.some(row => row.exceededMaxMultiplier),
  }
}

/** What the picks pay by prize type; nothing where the type can't be played. */
export function prizeDataFrom(
  prizes: PrizesPerGroup[string],
  factors: Factors = {},
): PrizeData {
  const variants = Object.values(prizes.wheels ?? {})
  const rowsOf = (variant: (typeof variants)[number] | undefined) =>
    Object.values(variant?.prizes ?? {})
  const wheels = quoteOf(rowsOf(maxBy(variants, 'boost')), factors.wheels)
  // The lower end of the wheel's range: with boosts 0.5, 2 and 10 paying 1.5, 6 and 30, the quote
  // comes from 30 and `minMultiple` is 1.5. It is 0 when the lowest boost has no all-correct row.
  const lowest = rowsOf(minBy(variants, 'boost'))
    .filter(isAllCorrect)
    .map(({multiplier}) => multiplier)

  return {
    default: quoteOf(Object.values(prizes.default ?? {}), factors.default),
    flex: quoteOf(Object.values(prizes.flex ?? {}), factors.flex),
    wheels: wheels && {
      ...wheels,
      minMultiple: lowest.length > 0 ? Math.min(...lowest) : 0,
    },
  }
}
