/*
 * Joins picks, fee and milestones into the one object that the review's components use, and places
 * the entry. The fee comes first, as the milestones need it for their pop-up, and usePlaceEntry is
 * given only milestones that stand accepted. If the server refuses them, onError has them fetched
 * anew, an effect asks the player, and accepting opens the way to another attempt.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {getSquadSelectionIds} from '@dfs/contests/submission'
import {usePlaceEntry} from '@dfs/entries/usePlaceEntry'
import {ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'
import {SquadPrizeTypes} from '@dfs/enums/entries'
import {ErrorCodesEnum} from '@dfs/enums/errorCodes'
import {tellError} from '@dfs/errors/tellError'
import {openModalV2} from '@dfs/navigation/modals'
import {useAppDispatch, useSelected} from '@dfs/store'
import {selectSquadSelections} from '@dfs/store/selectors'
import {clearSelections} from '@dfs/store/slices/squad'
import {useSquadSelectionQualifiers} from '@dfs/useCases/squad/useSquadSelectionQualifiers'
import {useValidateSquadSelections} from '@dfs/useCases/squad/useValidateSquadSelections'
import {start} from '@platform/async/start'
import {useEffect, useEffectEvent} from 'react'
import type {MarkedThreshold} from '../thresholds'
import {useMilestones} from './useMilestones'
import {useSquadFee} from './useSquadFee'
import {useSquadPopUps} from './useSquadPopUps'

/** The squad, what it costs and must reach, and the way to enter it. */
export function useSquadReview({
  componentId,
  contestId,
  thresholds: quoted,
}: {
  componentId: string
  contestId: string
  thresholds?: readonly MarkedThreshold[] | null
}) {
  const dispatch = useAppDispatch()
  const picks = useSelected(selectSquadSelections, {contestId})
  const {isValidEntry, satisfiedLegsRequirement} = useSquadSelectionQualifiers({
    contestId,
  })
  const fee = useSquadFee(contestId)
  const {entryFee} = fee
  const milestones = useMilestones({contestId, quoted, entryFee})
  const {showDuplicateErrorPopUp} = useSquadPopUps()
  // Closing comes before clearing, or the screen could be seen without its picks while still open.
  // close is declared further down, which works because this runs only from a pop-up, after
  // rendering.
  const clearPicks = () =>
    start(async () => {
      await close()
      dispatch(clearSelections({contestId}))
    })

  const onError = ({error}: {error: Error | null}) => {
    // A null error, or one without a code, leaves errorCode undefined and ends in the default
    // case.
    const {errorCode} = (error ?? {}) as {errorCode?: string}
    switch (errorCode) {
      case ErrorCodesEnum.VIOLATED_STATE_ENTRANCE_RESTRICTION:
        openModalV2({
          screen: NAVIGATION_SCREENS.LOCATION.SQUAD_DENIED,
          props: {contestId},
        })
        return
      case ErrorCodesEnum.SELECTIONS_THRESHOLDS_CHANGED:
        milestones.refuse()
        return
      case ErrorCodesEnum.DUPLICATE_ENTRY_MAX_ENTRY_FEE_EXCEEDED:
        showDuplicateErrorPopUp({clearPicks})
        return
      default:
        tellError(error)
    }
  }

  const {validateSelections, loading: isRechecking} =
    useValidateSquadSelections({contestId})
  const {placeEntry, isBusy, close} = usePlaceEntry({
    componentId,
    isValid: isValidEntry,
    isEmpty: !satisfiedLegsRequirement,
    recheckPicks: validateSelections,
    entry: {
      contestId,
      contestRenderType: ContestRenderTypes.squad,
      contestType: ContestTypes.squad,
      selections: picks && getSquadSelectionIds(picks),
      entryFee,
      prizeType: SquadPrizeTypes.default,
      thresholds: milestones.accepted,
    },
    onError,
  })

  // Nothing asks while an entry is under way, nor once it is placed.
  const mustAsk = milestones.isDue && !isBusy
  const ask = useEffectEvent(milestones.ask)
  // Runs when mustAsk turns true, not on each render. Asking makes it false by way of isDue; if
  // other milestones arrive while the pop-up is open, accepting can make it true again, and a
  // second pop-up tells of them.
  useEffect(() => {
    if (mustAsk) ask()
  }, [mustAsk])

  // Kept apart from canPlace because the button's text hangs on it: a running recheck or a pending
  // acceptance blocks placing but by itself leaves the text at submitButton.
  const isReady = isValidEntry && !!milestones.shown && fee.mayBePaid
  const isWaiting = fee.isLoading || milestones.isLoading || isRechecking
  return {
    picks,
    fee,
    milestones,
    isBusy,
    isWaiting,
    isReady,
    canPlace: isReady && !!milestones.accepted && !isWaiting && !isBusy,
    placeEntry: () => fee.pay(placeEntry),
  }
}

export type SquadReview = ReturnType<typeof useSquadReview>
