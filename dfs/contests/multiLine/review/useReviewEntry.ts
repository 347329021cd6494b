/*
 * Joins the parts of the review into one object for the panel. The picks in the store give a quote
 * and a limit through useEntryTerms, the limit feeds usePickEmFee, and the fee, picks and quote
 * then go into usePlaceEntry. What blocks an entry is worked out here from the same values, so
 * problem, payout and canPlace agree within one render.
 */
import {useRecheckPicks} from '@dfs/contests/useRecheckPicks'
import {usePlaceEntry} from '@dfs/entries/usePlaceEntry'
import {type ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'
import type {PickEmPrizeTypes} from '@dfs/enums/entries'
import {multiplyPayout} from '@dfs/formats/money'
import {useAppDispatch, useSelected} from '@dfs/store'
import {
  selectContestData,
  selectMultiLinePrizeProperties,
  selectPickEmSelections,
  selectPickEmSelectionsData,
} from '@dfs/store/selectors'
import {clearPicks, editPrizeType} from '@dfs/store/slices/pickEm'
import {usePickEmSelectionQualifiers} from '@dfs/useCases/contests/usePickEmSelectionQualifiers'
import {pulse} from '@platform/haptics'
import {entryProblem} from './rules'
import {useEntryTerms} from './useEntryTerms'
import {usePickEmFee} from './usePickEmFee'

/** The entry that the picks would make, what it costs and pays, and the way to place it. */
export function useReviewEntry({
  componentId,
  contestId,
  contestRenderType,
}: {
  componentId: string
  contestId: string
  contestRenderType: ContestRenderTypes
}) {
  const contest = {contestId, contestRenderType}
  const dispatch = useAppDispatch()
  const {prizeType, minLegs, maxLegs} = useSelected(
    selectMultiLinePrizeProperties,
    contest,
  )
  const limits = useSelected(selectContestData, contest)
  const selectionsData = useSelected(selectPickEmSelectionsData, contest)
  const selections = useSelected(selectPickEmSelections, contest)
  // Missing selections count as none, which also makes isEmpty true below.
  const count = Object.keys(selections ?? {}).length

  const terms = useEntryTerms(contest)
  const {quotes, limit, hasFailed} = terms
  // Undefined until multipliers arrive or if the prize type has none; then there is no payout and
  // canPlace is false.
  const quote = quotes.multipliers?.[prizeType]
  const fee = usePickEmFee(contest, limit)
  const {entryFee} = fee

  const {satisfiedTeamsRequirement: hasTeams = false} =
    usePickEmSelectionQualifiers(contest)
  const legs = {count, minLegs, maxLegs}
  const problem = entryProblem(legs, {
    hasTeams,
    prizeType,
    selectionsData,
  })
  const {recheckPicks, isRechecking} = useRecheckPicks(contest)
  const {placeEntry, isBusy, close} = usePlaceEntry({
    componentId,
    isValid: !problem,
    isEmpty: count === 0,
    recheckPicks,
    entry: {
      ...contest,
      contestType: ContestTypes.multiLine,
      selections,
      entryFee,
      prizeType,
      prizesPerGroup: terms.prizesPerGroup,
    },
  })

  // Until then the picks stand beside the quote and the maximum of others.
  const isWaiting = terms.isReading || isRechecking

  // isLoading is true while there is nothing to show yet; a repeated reading over an old quote and
  // maximum sets isReading alone. The payout of a fee above the maximum is reckoned from the
  // maximum: with a fee of 5000, a maximum of 2000 and a multiple of 3, multiplyPayout gets 3 and
  // 2000.
  return {
    problem,
    prizeType,
    multipliers: quotes.multipliers,
    quote,
    // Limits that are not known become 0 and infinity, so they rule out no number of picks.
    legsOf: (type: PickEmPrizeTypes) => ({
      count,
      minLegs: limits?.minLegsPerPrizeType?.[type] ?? 0,
      maxLegs: limits?.maxLegsPerPrizeType?.[type] ?? Number.POSITIVE_INFINITY,
    }),
    isLoading:
      !hasFailed &&
      ((!hasAny(quotes.multipliers) && quotes.isLoading) ||
        (!limit.maxEntryFee && limit.isLoading)),
    hasFailed,
    isReading: terms.isReading,
    retry: terms.retry,

    fee,
    payout:
      entryFee && quote && count >= minLegs && count <= maxLegs
        ? multiplyPayout(
            quote.maxMultiple ?? 0,
            fee.isAboveMax ? fee.maxEntryFee : entryFee,
          )
        : undefined,

    isBusy,
    isWaiting,
    canPlace: !problem && !!quote && fee.mayBePaid && !isBusy && !isWaiting,
    // The function itself is handed to fee.pay, not its result, so placing starts from there.
    placeEntry: () => fee.pay(placeEntry),
    close,
    clearAll: () => dispatch(clearPicks(contest)),
    choosePrizeType(next: PickEmPrizeTypes) {
      pulse('impactMedium')
      dispatch(editPrizeType({...contest, prizeType: next}))
    },
  }
}

/**
 * Keys without a value do not count: an object whose multipliers are all undefined is still
 * treated as empty.
 */
const hasAny = (quotes: object | undefined) =>
  Object.values(quotes ?? {}).some(Boolean)
