import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {PickEmPrizeTypes} from '@dfs/enums/entries'
import type {PrizesPerGroup} from '@dfs/services/ContestService'
import {batch, useAppDispatch, useSelected} from '@dfs/store'
import {
  selectMultiLineWheelsMaxMultiplier,
  selectPickEmSelections,
  selectPickEmSelectionsData,
  selectWheelsContestData,
} from '@dfs/store/selectors'
import {clearChoiceMultipliers, removeSelection} from '@dfs/store/slices/pickEm'
import {useGetMultiLineMaxEntryFee} from '@dfs/useCases/contests/useGetMultiLineMaxEntryFee'
import {useGetMultiLineMultipliers} from '@dfs/useCases/contests/useGetMultiLineMultipliers'
import {usePickEmSelectionQualifiers} from '@dfs/useCases/contests/usePickEmSelectionQualifiers'
import {useXpoint} from '@dfs/useCases/geolocation/useXpoint'
import {useCheckSufficientFunds} from '@dfs/useCases/wallet/useCheckSufficientFunds'
import {useFetchWalletBalance} from '@dfs/useCases/wallet/useFetchWalletBalance'
import {useSpinEntry} from '@dfs/wheels/useSpinEntry'
import {start} from '@platform/async/start'
import {usePressGuard} from '@platform/async/usePressGuard'
import {pulse} from '@platform/haptics'
import {keyboard} from '@platform/keyboard'
import {keyboardManager} from '@platform/keyboard/keyboardManager'
import {Navigation, useIsInSight} from '@platform/navigation'
import {useEffect, useEffectEvent, useMemo, useState} from 'react'
import {type WheelsPickRow, wheelsPickRows} from './pickRows'
import {useEntryFee} from './useEntryFee'

const DOUBLE_PRESS_MS = 500

/** The picks for the wheel, what a spin costs, and the way to the spin. */
export function useWheelsReview({
  componentId,
  contestId,
}: {
  componentId: string
  contestId: string
}) {
  const contest = {contestId, contestRenderType: ContestRenderTypes.wheels}
  const dispatch = useAppDispatch()
  const selections = useSelected(selectPickEmSelections, contest)
  const selectionsData = useSelected(selectPickEmSelectionsData, contest)
  const {layout} = useSelected(selectWheelsContestData, contest)
  const maxMultiplier = useSelected(selectMultiLineWheelsMaxMultiplier, {
    ...contest,
    prizeType: PickEmPrizeTypes.wheels,
  })
  const picks = useMemo(
    () => wheelsPickRows({contestId, selections, selectionsData}),
    [contestId, selections, selectionsData],
  )
  const {satisfiedLegsRequirement: hasLegs = false, validEntry = false} =
    usePickEmSelectionQualifiers(contest)

  const quotes = useGetMultiLineMultipliers({...contest, isSecondary: true})
  const prizesPerGroup = quotes.rawMultipliers as PrizesPerGroup | undefined
  const limit = useGetMultiLineMaxEntryFee({
    ...contest,
    prizesPerGroup,
    disableAutoLoad: false,
  })
  const fee = useEntryFee({contest, maxEntryFee: limit.maxEntryFee})
  const {entryFee} = fee

  const {fetchWalletBalance} = useFetchWalletBalance()
  const {xpointCheck} = useXpoint()
  const prepare = useEffectEvent(() => {
    start(fetchWalletBalance())
    if (validEntry) start(xpointCheck({silent: true}))
  })
  useEffect(() => {
    prepare()
    keyboardManager.setEnabled(false)
    return () => keyboardManager.setEnabled(true)
  }, [])

  const {showInsufficientFundsPopUp} = useCheckSufficientFunds({componentId})
  const [isOpeningSpin, setIsOpeningSpin] = useState(false)
  const {verifyAndSubmitEntry, isLoading: isBusy} = useSpinEntry({
    componentId,
    contestId,
    entrySelections: picks,
    rawSelections: selections ?? {},
    entryFee,
    prizesPerGroup,
    wheelLayout: layout,
    onInsufficientFunds: () => showInsufficientFundsPopUp({entryFee}),
    showSpin: spin => {
      setIsOpeningSpin(true)
      const screen = NAVIGATION_SCREENS.WHEELS.WHEEL_SPIN_PAGE
      start(
        Navigation.push(componentId, {
          id: screen,
          name: screen,
          passProps: {...spin, prizesPerGroup},
          options: {topBar: {visible: false}},
        }),
      )
    },
  })

  const close = () => start(Navigation.dismissModal(componentId))
  const isInSight = useIsInSight()
  const isLeftEmpty =
    picks.length === 0 && isInSight && !isOpeningSpin && !isBusy
  const closeEmpty = useEffectEvent(close)
  useEffect(() => {
    if (isLeftEmpty) closeEmpty()
  }, [isLeftEmpty])

  // Entries placed meanwhile count towards what may be staked on the same picks.
  const renewLimit = useEffectEvent(() => start(limit.getMaxEntryFee()))
  useEffect(() => {
    if (isOpeningSpin && isInSight) renewLimit()
  }, [isOpeningSpin, isInSight])

  const once = usePressGuard(DOUBLE_PRESS_MS)
  const canPlace =
    validEntry &&
    !!entryFee?.gt(0) &&
    !isBusy &&
    !!prizesPerGroup &&
    // Until then the picks stand beside the quote of others.
    !quotes.isLoading

  return {
    picks,
    hasLegs,
    fee,
    maxMultiplier,
    maxEntryFee: limit.maxEntryFee,
    isLoading: limit.isLoading || quotes.isLoading,
    hasFailed: !!(quotes.error || limit.error),
    retry() {
      if (quotes.error) start(quotes.getMultiLinePaytables({}))
      if (limit.error) start(limit.getMaxEntryFee())
    },
    isBusy,
    canPlace,
    placeEntry: () =>
      once(() => {
        keyboard.dismiss()
        pulse('impactMedium')
        return verifyAndSubmitEntry()
      }),
    close,
    removePick({questionId, choiceId, sportdataKeys}: WheelsPickRow) {
      batch(() => {
        dispatch(removeSelection({...contest, questionId, sportdataKeys}))
        dispatch(clearChoiceMultipliers({...contest, choiceId}))
      })
    },
  }
}
