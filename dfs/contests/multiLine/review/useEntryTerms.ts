/*
 * Chains two lookups: the multipliers quoted for the picks are passed on as prizesPerGroup to the
 * hook that finds the maximum fee. Their loading and error states are merged, so a caller can
 * treat both as one.
 */
import type {PrizesPerGroup} from '@dfs/services/ContestService'
import type {ContestView} from '@dfs/store/slices/pickEm'
import {useGetMultiLineMaxEntryFee} from '@dfs/useCases/contests/useGetMultiLineMaxEntryFee'
import {useGetMultiLineMultipliers} from '@dfs/useCases/contests/useGetMultiLineMultipliers'
import {start} from '@platform/async/start'

/** What the picks pay, and the most that may be staked on them. */
export function useEntryTerms(contest: ContestView) {
  const quotes = useGetMultiLineMultipliers({...contest, isSecondary: true})
  const prizesPerGroup = quotes.rawMultipliers as PrizesPerGroup | undefined
  const limit = useGetMultiLineMaxEntryFee({...contest, prizesPerGroup})
  return {
    quotes,
    prizesPerGroup,
    limit,
    isReading: quotes.isLoading || limit.isLoading,
    hasFailed: !!quotes.error || !!limit.error,
    retry() {
      // Repeats just what failed; a good quote is kept when the limit alone had an error.
      if (quotes.error) start(quotes.getMultiLinePaytables())
      if (limit.error) start(limit.getMaxEntryFee())
    },
  }
}
