/*
 * Runs a page that shows spin after spin. The first one comes in the props and remains the source
 * of contest, fee and picks; later ones arrive through showSpin and replace what is drawn.
 * spinAgain submits the entry from useSpinEntry, whose handlers lead back to showSpin. onSpinEnd
 * marks the spin as finished and brings up the drawer, and showSpin takes both back.
 */
import {tellDropsInView} from '@dfs/contests/tellDropsInView'
import {clearEnteredPicks} from '@dfs/entries/clearEnteredPicks'
import {keepSpin, tellSpin} from '@dfs/entries/keepPicks'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {ErrorCodesEnum} from '@dfs/enums/errorCodes'
import {toDecimal} from '@dfs/formats/decimals'
import {useWayOut} from '@dfs/navigation/useWayOut'
import type {PrizesPerGroup} from '@dfs/services/ContestService'
import {useAppDispatch} from '@dfs/store'
import {setViewingWheel} from '@dfs/store/slices/ui'
import {useGetMultiLineMultipliers} from '@dfs/useCases/contests/useGetMultiLineMultipliers'
import {useVerifyAndSubmitEntry} from '@dfs/useCases/entries/useVerifyAndSubmitEntry'
import {useConfigService} from '@dfs/useCases/useService'
import {useCheckSufficientFunds} from '@dfs/useCases/wallet/useCheckSufficientFunds'
import {type SpinToShow, useSpinEntry} from '@dfs/wheels/useSpinEntry'
import {inTime} from '@platform/async/inTime'
import {start} from '@platform/async/start'
import {os} from '@platform/device/os'
import {wasRefused} from '@platform/http/refusals'
import {
  Navigation,
  useModalDismissed,
  useNavigation,
} from '@platform/navigation'
import {readMissed} from '@platform/reads'
import {useEffect, useState} from 'react'
import {useSharedValue} from 'react-native-reanimated'
import {spinSettings} from './spinSettings'

const {QUESTION_LOCKED, QUESTION_SUSPENDED} = ErrorCodesEnum

/** In milliseconds: by then the player is to read why there was no spin. */
const LONGEST_QUOTE = 4000

export type SpinPageProps = SpinToShow & {
  componentId: string
  /** What the picks were quoted, for the next spins unless there is a newer one. */
  prizesPerGroup?: PrizesPerGroup
}

/** One spin after the other, all with the picks of the first. */
export function useSpinPage({
  componentId,
  prizesPerGroup,
  ...first
}: SpinPageProps) {
  const {contestId, entryFee, rawSelections} = first
  const dispatch = useAppDispatch()
  const configService = useConfigService()
  // Read once per mount, so a configuration that changes meanwhile doesn't alter the duration or
  // easing of a spin under way.
  const [settings] = useState(() => spinSettings(configService, os))
  const activeSegment = useSharedValue(0)

  // The count tells a new spin from the last one even if both have the same outcome.
  const [current, setCurrent] = useState({spin: 1, ...first})
  const [isSpinFinished, setIsSpinFinished] = useState(false)
  const [showDrawer, setShowDrawer] = useState(false)

  const {rawMultipliers, getMultiLinePaytables} = useGetMultiLineMultipliers({
    contestId,
    contestRenderType: ContestRenderTypes.wheels,
    isSecondary: true,
  })
  const quote = (rawMultipliers as PrizesPerGroup | undefined) ?? prizesPerGroup

  useEffect(() => {
    dispatch(setViewingWheel({viewingWheel: true}))
    return () => {
      dispatch(setViewingWheel({viewingWheel: false}))
      tellDropsInView({contestId, contestRenderType: ContestRenderTypes.wheels})
    }
  }, [dispatch, contestId])
  // Runs again when the wheel stops, so the picks are first kept as unseen and then as seen. What
  // keepSpin returns is handed to React as the cleanup, which comes before the next keep and on
  // unmount.
  useEffect(() => {
    const spin = {contestId, selections: rawSelections, isSeen: isSpinFinished}
    return keepSpin(spin)
  }, [contestId, rawSelections, isSpinFinished])
  // There is no way back to picks that are placed, only one out of it all.
  const {dismissModal} = useNavigation()
  useWayOut(dismissModal)
  // entry is declared further down. Reading it here works because the callback runs on dismissal,
  // when the render has long set it. Whoever leaves while the wheel still turns hasn't seen the
  // outcome, hence tellSpin.
  useModalDismissed(() => {
    clearEnteredPicks(entry)
    if (!isSpinFinished) tellSpin()
  })

  const {showSpinAgainInsufficientFundsPopUp} = useCheckSufficientFunds({
    componentId,
  })
  const fee = toDecimal(entryFee)
  // A further spin is mapped onto the segments of the wheel on screen, while picks and fee stay
  // those of the first. The two codes in closesFor end the page instead of leaving an alert on it.
  const {entry, ...outcomes} = useSpinEntry({
    contestId,
    entrySelections: first.entrySelections,
    rawSelections,
    entryFee: fee,
    prizesPerGroup: quote,
    wheelLayout: current.wheelSegments,
    closesFor: [QUESTION_LOCKED, QUESTION_SUSPENDED],
    // The finished flag has to go back together with the new spin: left true, it would have the
    // spin kept as seen before the wheel has turned.
    showSpin: next => {
      setShowDrawer(false)
      setIsSpinFinished(false)
      setCurrent(({spin}) => ({spin: spin + 1, ...next}))
    },
  })
  const {verifyAndSubmitEntry, isLoading} = useVerifyAndSubmitEntry({
    ...entry,
    ...outcomes,
    // Has to stay below the spread of outcomes, whose onError it replaces and calls at the end.
    onError: async result => {
      // Just a refusal is worth the wait for new odds. The message comes after it, so the wait is
      // capped at LONGEST_QUOTE; the contest's reading is started without waiting.
      if (wasRefused(result.error)) {
        // The list that the player comes back to may offer what is gone.
        start(readMissed('fantasy', 'contest', contestId))
        // The odds may have moved; the next spin is to be paid for as they are now.
        await inTime(getMultiLinePaytables(), LONGEST_QUOTE, undefined)
      }
      return outcomes.onError(result)
    },
    onInsufficientFunds: () =>
      showSpinAgainInsufficientFundsPopUp({
        entryFee: fee,
        editEntryAmount: () => start(Navigation.pop(componentId)),
        showReSpinDrawer: () => setShowDrawer(true),
      }),
  })

  // Both thresholds are inclusive: with the defaults of 3.5 and 10, a multiplier of 3.5 brings
  // confetti alone, one of 10 also the pictures. showConfetti and showImages hold from the start
  // of the spin, so isSpinFinished has to tell when the win may be revealed.
  return {
    settings,
    activeSegment,
    current,
    isSpinFinished,
    showDrawer,
    isLoading,
    quote,
    spinAgain: verifyAndSubmitEntry,
    onSpinEnd: () => {
      setIsSpinFinished(true)
      setShowDrawer(true)
    },
    showConfetti: current.multiplier >= settings.confettiThreshold,
    showImages: current.multiplier >= settings.imageThreshold,
  }
}
