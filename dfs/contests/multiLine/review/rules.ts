import {isGolf} from '@dfs/components/PlayerImage/college'
import {PickEmPrizeTypes} from '@dfs/enums/entries'
import type {PayoutRow} from '@dfs/services/ContestService'
import type {I18NType} from '@dfs/setup/hostTypes'
import type {PrizeQuote} from '@dfs/store/slices/pickEm'
import Decimal from 'decimal.js'
import {isPlayerSection} from '../section/sectionRows'

const ERRORS = 'pickSelection.multiLineReviewEntry.errors'

export type Legs = {count: number; minLegs: number; maxLegs: number}

/** Why the picks make no entry; nothing when they do, or when there are none. */
export function entryProblem(
  {count, minLegs, maxLegs}: Legs,
  {
    hasTeams,
    prizeType,
    selectionsData = {},
  }: {
    hasTeams: boolean
    prizeType: PickEmPrizeTypes
    /** The part of the board that each pick was made from. */
    selectionsData?: Readonly<Record<string, unknown>>
  },
): I18NType | undefined {
  const kind = prizeType === PickEmPrizeTypes.flex ? 'coverage' : 'standard'
  const because = (reason: string) => ({
    i18nKey: `${ERRORS}.${reason}`,
    additionalOptions: {minLegs, maxLegs},
  })
  if (count === 0) return
  if (count < minLegs) return because(`${kind}Legs`)
  if (count > maxLegs) return because(`${kind}MaxLegs`)
  if (hasTeams) return
  const areGolfers = Object.values(selectionsData).every(
    pick => isPlayerSection(pick) && isGolf(pick.playerImage?.league),
  )
  return because(areGolfers ? 'invalidGolfers' : 'invalidTeams')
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
export function noPayoutText(
  prizeType: PickEmPrizeTypes,
  {count, minLegs, maxLegs}: Legs,
): I18NType {
  const because = (reason: string) => ({
    i18nKey: `${ERRORS}.${reason}`,
    additionalOptions: {minLegs, maxLegs},
  })
  if (count < minLegs) return because(`${prizeType}Legs`)
  return because(count > maxLegs ? 'maxLegs' : `${prizeType}Payout`)
}
