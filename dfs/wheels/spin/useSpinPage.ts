import {clearEnteredPicks} from '@dfs/entries/clearEnteredPicks'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {ErrorCodesEnum} from '@dfs/enums/errorCodes'
import {toDecimal} from '@dfs/formats/decimals'
import {showNagAlert} from '@dfs/navigation/messages'
import type {PrizesPerGroup} from '@dfs/services/ContestService'
import {store, useAppDispatch} from '@dfs/store'
import {selectPickEmRawMultipliers} from '@dfs/store/selectors'
import {setViewingWheel} from '@dfs/store/slices/ui'
import {useVerifyAndSubmitEntry} from '@dfs/useCases/entries/useVerifyAndSubmitEntry'
import {useConfigService} from '@dfs/useCases/useService'
import {useCheckSufficientFunds} from '@dfs/useCases/wallet/useCheckSufficientFunds'
import {type SpinToShow, useSpinEntry} from '@dfs/wheels/useSpinEntry'
import {start} from '@platform/async/start'
import {os} from '@platform/device/os'
import {
  Navigation,
  useButtonPressed,
  useModalDismissed,
  useNavigation,
} from '@platform/navigation'
import {useEffect, useState} from 'react'
import {useSharedValue} from 'react-native-reanimated'
import {spinSettings} from './spinSettings'

const {QUESTION_LOCKED, QUESTION_SUSPENDED} = ErrorCodesEnum

export type SpinPageProps = SpinToShow & {
  componentId: string
  /** What the picks were quoted, for the next spins. */
  prizesPerGroup?: PrizesPerGroup
}

/** One spin after the other, all with the picks and the quote of the first. */
export function useSpinPage({
  componentId,
  prizesPerGroup,
  ...first
}: SpinPageProps) {
  const {contestId, entryFee} = first
  const dispatch = useAppDispatch()
  const configService = useConfigService()
  const [settings] = useState(() => spinSettings(configService, os))
  const activeSegment = useSharedValue(0)

  const [current, setCurrent] = useState({spin: 1, ...first})
  const [isSpinFinished, setIsSpinFinished] = useState(false)
  const [showDrawer, setShowDrawer] = useState(false)

  const [quote] = useState(
    () =>
      prizesPerGroup ??
      (selectPickEmRawMultipliers({
        contestId,
        contestRenderType: ContestRenderTypes.wheels,
      })(store.getState()) as PrizesPerGroup | undefined),
  )

  useEffect(() => {
    dispatch(setViewingWheel({viewingWheel: true}))
    return () => void dispatch(setViewingWheel({viewingWheel: false}))
  }, [dispatch])
  // There is no way back to picks that are placed, only one out of it all.
  const {dismissModal} = useNavigation()
  useButtonPressed(() => start(dismissModal()))
  useModalDismissed(() => {
    clearEnteredPicks(entry)
    if (isSpinFinished) return
    showNagAlert({
      type: 'success',
      i18nKey: 'pickSelection.successMessage',
      disableModalDismiss: true,
    })
  })

  const {showSpinAgainInsufficientFundsPopUp} = useCheckSufficientFunds({
    componentId,
  })
  const fee = toDecimal(entryFee)
  const {entry, ...outcomes} = useSpinEntry({
    contestId,
    entrySelections: first.entrySelections,
    rawSelections: first.rawSelections,
    entryFee: fee,
    prizesPerGroup: quote,
    wheelLayout: current.wheelSegments,
    closesFor: [QUESTION_LOCKED, QUESTION_SUSPENDED],
    showSpin: next => {
      setShowDrawer(false)
      setIsSpinFinished(false)
      setCurrent(({spin}) => ({spin: spin + 1, ...next}))
    },
  })
  const {verifyAndSubmitEntry, isLoading} = useVerifyAndSubmitEntry({
    ...entry,
    ...outcomes,
    onInsufficientFunds: () =>
      showSpinAgainInsufficientFundsPopUp({
        entryFee: fee,
        editEntryAmount: () => start(Navigation.pop(componentId)),
        showReSpinDrawer: () => setShowDrawer(true),
      }),
  })

  return {
    settings,
    activeSegment,
    current,
    isSpinFinished,
    showDrawer,
    isLoading,
    spinAgain: verifyAndSubmitEntry,
    onSpinEnd: () => {
      setIsSpinFinished(true)
      setShowDrawer(true)
    },
    showConfetti: current.multiplier >= settings.confettiThreshold,
    showImages: current.multiplier >= settings.imageThreshold,
  }
}
