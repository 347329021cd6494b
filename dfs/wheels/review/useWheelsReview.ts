/*
 * Gathers the state and actions of the review screen. Stored selections become rows, and the entry
 * terms supply the limit for the stake and the prizes for the spin. Placing runs from fee.pay to
 * placeEntry, which was given the recheck of the picks and what useSpinEntry returns, and showSpin
 * then pushes the spin page. The review stays mounted beneath that page and asks for a new limit
 * when it comes back in sight.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {useEntryTerms} from '@dfs/contests/multiLine/review/useEntryTerms'
import {removePick} from '@dfs/contests/removePick'
import {useRecheckPicks} from '@dfs/contests/useRecheckPicks'
import {usePlaceEntry} from '@dfs/entries/usePlaceEntry'
import {ContestRenderTypes} from '@dfs/enums/contests'
import {PickEmPrizeTypes} from '@dfs/enums/entries'
import {useSelected} from '@dfs/store'
import {
  selectMultiLineWheelsMaxMultiplier,
  selectPickEmSelections,
  selectPickEmSelectionsData,
  selectWheelsContestData,
} from '@dfs/store/selectors'
import {usePickEmSelectionQualifiers} from '@dfs/useCases/contests/usePickEmSelectionQualifiers'
import {useSpinEntry} from '@dfs/wheels/useSpinEntry'
import {start} from '@platform/async/start'
import {keyboardManager} from '@platform/keyboard/keyboardManager'
import {Navigation, useIsInSight} from '@platform/navigation'
import {useEffect, useEffectEvent, useMemo, useState} from 'react'
import {type WheelsPickRow, wheelsPickRows} from './pickRows'
import {useWheelFee} from './useWheelFee'

/** The picks for the wheel, what a spin costs, and the way to the spin. */
export function useWheelsReview({
  componentId,
  contestId,
}: {
  componentId: string
  contestId: string
}) {
  const contest = {contestId, contestRenderType: ContestRenderTypes.wheels}
  const selections = useSelected(selectPickEmSelections, contest)
  const selectionsData = useSelected(selectPickEmSelectionsData, contest)
  const {layout} = useSelected(selectWheelsContestData, contest)
  const maxMultiplier = useSelected(selectMultiLineWheelsMaxMultiplier, {
    ...contest,
    prizeType: PickEmPrizeTypes.wheels,
  })
  // Memoised, so the rows keep their identity while the amount is being typed.
  const picks = useMemo(
    () => wheelsPickRows({contestId, selections, selectionsData}),
    [contestId, selections, selectionsData],
  )
  // Both default to false, so a missing answer blocks placing.
  const {satisfiedLegsRequirement: hasLegs = false, validEntry = false} =
    usePickEmSelectionQualifiers(contest)

  const terms = useEntryTerms(contest)
  const {prizesPerGroup, limit} = terms
  const fee = useWheelFee(contest, limit)
  const {entryFee} = fee

  // Off for as long as the screen is mounted; the cleanup has to turn the manager on again for the
  // other screens.
  useEffect(() => {
    keyboardManager.setEnabled(false)
    return () => keyboardManager.setEnabled(true)
  }, [])

  const [isOpeningSpin, setIsOpeningSpin] = useState(false)
  const spinEntry = useSpinEntry({
    contestId,
    entrySelections: picks,
    rawSelections: selections ?? {},
    entryFee,
    prizesPerGroup,
    wheelLayout: layout,
    showSpin: spin => {
      // Set before the push and not reset in this hook. The drawer on the spin page can clear the
      // picks while the review still lies beneath, and without this flag isEmpty would then become
      // true.
      setIsOpeningSpin(true)
      const screen = NAVIGATION_SCREENS.WHEELS.WHEEL_SPIN_PAGE
      // The press ends once the spin covers the review.
      return Navigation.push(componentId, {
        id: screen,
        name: screen,
        passProps: {...spin, prizesPerGroup},
      })
    },
  })

  const {recheckPicks, isRechecking} = useRecheckPicks(contest)
  const {placeEntry, isBusy, close} = usePlaceEntry({
    componentId,
    isValid: validEntry,
    isEmpty: picks.length === 0 && !isOpeningSpin,
    recheckPicks,
    ...spinEntry,
  })

  const isInSight = useIsInSight()
  // Entries placed meanwhile count towards what may be staked on the same picks.
  const renewLimit = useEffectEvent(() => {
    // The first time in sight precedes any spin, so there is nothing to renew.
    if (isOpeningSpin) start(limit.getMaxEntryFee())
  })
  useEffect(() => {
    // Not before the spin covers all: a field that comes anew opens the keyboard.
    if (isInSight) renewLimit()
  }, [isInSight])

  // Until then the picks stand beside the quote and the maximum of others.
  const isLoading = terms.isReading || isRechecking

  // canPlace needs prizesPerGroup besides a valid entry and a payable stake, because the spin page
  // is opened with those prizes. Loading blocks it too, so nobody pays on terms that are still
  // being read.
  return {
    picks,
    hasLegs,
    fee,
    maxMultiplier,
    isLoading,
    hasFailed: terms.hasFailed,
    retry: terms.retry,
    isBusy,
    canPlace:
      validEntry && fee.mayBePaid && !isBusy && !!prizesPerGroup && !isLoading,
    placeEntry: () => fee.pay(placeEntry),
    close: () => start(close()),
    removePick: ({questionId, sportdataKeys}: WheelsPickRow) =>
      removePick(contest, questionId, sportdataKeys),
  }
}
