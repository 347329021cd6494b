/*
 * Finds the limit by falling from the given prize type to the render type's default one, then to
 * the contest's maxLegs, and to 0 without a contest.
 */
import {PickEmPrizeTypes} from '@dfs/enums/entries'
import type {FantasyContest} from '@dfs/store/records'
import type {ContestView} from '@dfs/store/slices/pickEm'
import {getDefaultPrizeType} from './renderTypes'

/** How many picks an entry may hold. */
export function legLimit(
  contest: Partial<FantasyContest> | undefined,
  {contestRenderType}: Pick<ContestView, 'contestRenderType'>,
  /** None before the first pick. */
  prizeType: PickEmPrizeTypes = PickEmPrizeTypes.default,
): number {
  // A limit of 0 stands, as only null or undefined falls through.
  const limits = contest?.contestData?.maxLegsPerPrizeType
  return (
    limits?.[prizeType] ??
    limits?.[getDefaultPrizeType(contestRenderType)] ??
    contest?.maxLegs ??
    0
  )
}
