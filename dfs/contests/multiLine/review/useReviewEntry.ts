import type {EntryFeeInputHandle} from '@dfs/components/EntryFeeInput/EntryFeeInput'
import {ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'
import type {PickEmPrizeTypes} from '@dfs/enums/entries'
import {getNagAlertMessage} from '@dfs/errors/messages'
import {tellError} from '@dfs/errors/tellError'
import type {Amount} from '@dfs/formats/decimals'
import {multiplyPayout} from '@dfs/formats/money'
import {showNagAlert} from '@dfs/navigation/messages'
import type {PrizesPerGroup} from '@dfs/services/ContestService'
import type {NagAlertOptions} from '@dfs/setup/hostTypes'
import {useAppDispatch, useSelected} from '@dfs/store'
import {
  selectMultiLinePrizeProperties,
  selectPickEmSelections,
} from '@dfs/store/selectors'
import {clearPicks, editPrizeType} from '@dfs/store/slices/pickEm'
import {useSendGAEntryFeeEvents} from '@dfs/useCases/attribution/useSendGAEntryFeeEvents'
import {useGetMultiLineMaxEntryFee} from '@dfs/useCases/contests/useGetMultiLineMaxEntryFee'
import {useGetMultiLineMultipliers} from '@dfs/useCases/contests/useGetMultiLineMultipliers'
import {usePickEmSelectionQualifiers} from '@dfs/useCases/contests/usePickEmSelectionQualifiers'
import {useVerifyAndSubmitEntry} from '@dfs/useCases/entries/useVerifyAndSubmitEntry'
import {useXpoint} from '@dfs/useCases/geolocation/useXpoint'
import {useConfigService} from '@dfs/useCases/useService'
import {useCheckSufficientFunds} from '@dfs/useCases/wallet/useCheckSufficientFunds'
import {useFetchWalletBalance} from '@dfs/useCases/wallet/useFetchWalletBalance'
import {start} from '@platform/async/start'
import {usePressGuard} from '@platform/async/usePressGuard'
import {pulse} from '@platform/haptics'
import {keyboard} from '@platform/keyboard'
import type Decimal from 'decimal.js'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {entryProblem, feePills} from './rules'
import {useCloseReview} from './useCloseReview'

const DEFAULT_FEES = [1000, 2000, 5000]
const DOUBLE_PRESS_MS = 500

/** The entry that the picks would make, what it costs and pays, and the way to place it. */
export function useReviewEntry({
  componentId,
  contestId,
  contestRenderType = ContestRenderTypes.multiLine,
}: {
  componentId: string
  contestId: string
  contestRenderType?: ContestRenderTypes
}) {
  const contest = {contestId, contestRenderType}
  const dispatch = useAppDispatch()
  const configService = useConfigService()
  const {prizeType, minLegs, maxLegs, minEntryFee, minLegsPerPrizeType} =
    useSelected(selectMultiLinePrizeProperties, contest)
  const selections = useSelected(selectPickEmSelections, contest)
  const count = Object.keys(selections ?? {}).length

  const quotes = useGetMultiLineMultipliers({...contest, isSecondary: true})
  const quote = quotes.multipliers?.[prizeType]
  const prizesPerGroup = quotes.rawMultipliers as PrizesPerGroup | undefined
  const limit = useGetMultiLineMaxEntryFee({...contest, prizesPerGroup})
  const {maxEntryFee} = limit

  const {satisfiedTeamsRequirement: hasTeams = false} =
    usePickEmSelectionQualifiers(contest)
  const legs = {count, minLegs, maxLegs}
  const problem = entryProblem(legs, {hasTeams, prizeType})
  const close = useCloseReview(componentId, {isEmpty: count === 0})

  const [entryFee, setEntryFee] = useState<Decimal | null>(null)
  const [wasCut, setWasCut] = useState(false)
  const feeInput = useRef<EntryFeeInputHandle>(null)
  // The limit of changed picks may come after a fee was chosen.
  const isOverMax = !!entryFee && maxEntryFee > 0 && entryFee.gt(maxEntryFee)

  const startOver = useEffectEvent(() => {
    setEntryFee(null)
    feeInput.current?.updateEntryFeeRaw('')
    start(limit.getMaxEntryFee())
  })
  const quoted = JSON.stringify(prizesPerGroup)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another prize or quote has another limit
  useEffect(() => startOver(), [prizeType, quoted])

  const {sendEntryFeePillEvent} = useSendGAEntryFeeEvents()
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
  /** The message outlives the review, or it would go with it. */
  const closeAndTell = async (alert: NagAlertOptions) => {
    await close()
    showNagAlert({...alert, disableModalDismiss: true})
  }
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
      (!maxEntryFee && limit.isLoading),
    hasFailed: !!(quotes.error || limit.error),
    retry,

    minEntryFee: minEntryFee as Amount,
    maxEntryFee,
    entryFee,
    feeInput,
    setEntryFee,
    choosePill(fee: Decimal) {
      setEntryFee(fee)
      feeInput.current?.updateEntryFeeRaw(fee.div(100).toFixed())
      sendEntryFeePillEvent({amount: fee})
    },
    setExceededMax: setWasCut,
    hasExceededMax: wasCut || isOverMax,
    pills: feePills(
      configService.getValue(
        'defaults.multiLine.defaultEntryFees',
        DEFAULT_FEES,
      ),
      maxEntryFee,
    ),
    payout:
      entryFee && quote && count >= minLegs && count <= maxLegs
        ? multiplyPayout(quote.maxMultiple ?? 0, entryFee)
        : undefined,

    isBusy,
    canPlace:
      !problem &&
      !!quote &&
      !!entryFee?.gt(0) &&
      !isOverMax &&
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
