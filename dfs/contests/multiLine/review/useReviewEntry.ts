import {type ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'
import type {PickEmPrizeTypes} from '@dfs/enums/entries'
import {getNagAlertMessage} from '@dfs/errors/messages'
import {tellError} from '@dfs/errors/tellError'
import {multiplyPayout} from '@dfs/formats/money'
import type {PrizesPerGroup} from '@dfs/services/ContestService'
import {useAppDispatch, useSelected} from '@dfs/store'
import {
  selectMultiLinePrizeProperties,
  selectPickEmSelections,
} from '@dfs/store/selectors'
import {clearPicks, editPrizeType} from '@dfs/store/slices/pickEm'
import {useGetMultiLineMultipliers} from '@dfs/useCases/contests/useGetMultiLineMultipliers'
import {usePickEmSelectionQualifiers} from '@dfs/useCases/contests/usePickEmSelectionQualifiers'
import {useVerifyAndSubmitEntry} from '@dfs/useCases/entries/useVerifyAndSubmitEntry'
import {useXpoint} from '@dfs/useCases/geolocation/useXpoint'
import {useCheckSufficientFunds} from '@dfs/useCases/wallet/useCheckSufficientFunds'
import {useFetchWalletBalance} from '@dfs/useCases/wallet/useFetchWalletBalance'
import {start} from '@platform/async/start'
import {usePressGuard} from '@platform/async/usePressGuard'
import {pulse} from '@platform/haptics'
import {keyboard} from '@platform/keyboard'
import {useEffect, useEffectEvent} from 'react'
import {entryProblem} from './rules'
import {useCloseReview} from './useCloseReview'
import {useEntryFee} from './useEntryFee'

const DOUBLE_PRESS_MS = 500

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
  const {prizeType, minLegs, maxLegs, minEntryFee, minLegsPerPrizeType} =
    useSelected(selectMultiLinePrizeProperties, contest)
  const selections = useSelected(selectPickEmSelections, contest)
  const count = Object.keys(selections ?? {}).length

  const quotes = useGetMultiLineMultipliers({...contest, isSecondary: true})
  const quote = quotes.multipliers?.[prizeType]
  const prizesPerGroup = quotes.rawMultipliers as PrizesPerGroup | undefined
  const fee = useEntryFee(contest, prizeType, prizesPerGroup)
  const {entryFee, limit} = fee

  const {satisfiedTeamsRequirement: hasTeams = false} =
    usePickEmSelectionQualifiers(contest)
  const legs = {count, minLegs, maxLegs}
  const problem = entryProblem(legs, {hasTeams, prizeType})
  const {close, closeAndTell} = useCloseReview(componentId, {
    isEmpty: count === 0,
  })

  const {fetchWalletBalance} = useFetchWalletBalance()
  const {xpointCheck} = useXpoint()
  const prepare = useEffectEvent(() => {
    start(fetchWalletBalance())
    if (!problem) start(xpointCheck({silent: true}))
  })
  useEffect(() => {
    prepare()
    return () => keyboard.dismiss()
  }, [])

  const {showInsufficientFundsPopUp} = useCheckSufficientFunds({componentId})
  const {verifyAndSubmitEntry, isLoading: isBusy} = useVerifyAndSubmitEntry({
    ...contest,
    contestType: ContestTypes.multiLine,
    selections,
    entryFee,
    prizeType,
    prizesPerGroup,
    onInsufficientFunds: () => showInsufficientFundsPopUp({entryFee}),
    onError: ({error}) => tellError(error),
    onPending: ({error}) => closeAndTell(getNagAlertMessage({error})),
    onSuccess: () =>
      closeAndTell({type: 'success', i18nKey: 'pickSelection.successMessage'}),
  })

  const once = usePressGuard(DOUBLE_PRESS_MS)
  const placeEntry = () =>
    once(() => {
      keyboard.dismiss()
      pulse('impactMedium')
      return verifyAndSubmitEntry()
    })

  const retry = () => {
    if (quotes.error) start(quotes.getMultiLinePaytables({}))
    if (limit.error) start(limit.getMaxEntryFee())
  }

  return {
    count,
    problem,
    prizeType,
    multipliers: quotes.multipliers,
    quote,
    minLegsPerPrizeType,
    isLoading:
      (!hasAny(quotes.multipliers) && quotes.isLoading) ||
      (!limit.maxEntryFee && limit.isLoading),
    hasFailed: !!(quotes.error || limit.error),
    retry,

    fee,
    minEntryFee,
    payout:
      entryFee && quote && count >= minLegs && count <= maxLegs
        ? multiplyPayout(quote.maxMultiple ?? 0, entryFee)
        : undefined,

    isBusy,
    canPlace:
      !problem &&
      !!quote &&
      !!entryFee?.gt(0) &&
      !fee.isOverMax &&
      !isBusy &&
      // Until then the picks stand beside the quote of others.
      !quotes.isLoading,
    placeEntry,
    close,
    clearAll: () => dispatch(clearPicks(contest)),
    choosePrizeType(next: PickEmPrizeTypes) {
      pulse('impactMedium')
      dispatch(editPrizeType({...contest, prizeType: next}))
    },
  }
}

const hasAny = (quotes: object | undefined) =>
  Object.values(quotes ?? {}).some(Boolean)
