import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {useCloseReview} from '@dfs/contests/multiLine/review/useCloseReview'
import {getSquadSelectionIds} from '@dfs/contests/submission'
import {ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'
import {SquadPrizeTypes} from '@dfs/enums/entries'
import {ErrorCodesEnum} from '@dfs/enums/errorCodes'
import {getNagAlertMessage} from '@dfs/errors/messages'
import {tellError} from '@dfs/errors/tellError'
import {openModalV2} from '@dfs/navigation/modals'
import {useAppDispatch, useSelected} from '@dfs/store'
import {
  selectSquadActiveStatisticProperties,
  selectSquadSelections,
} from '@dfs/store/selectors'
import {clearSelections} from '@dfs/store/slices/squad'
import {useVerifyAndSubmitEntry} from '@dfs/useCases/entries/useVerifyAndSubmitEntry'
import {useXpoint} from '@dfs/useCases/geolocation/useXpoint'
import {useGetSquadMaxEntryFee} from '@dfs/useCases/squad/useGetSquadMaxEntryFee'
import {useSquadSelectionQualifiers} from '@dfs/useCases/squad/useSquadSelectionQualifiers'
import {useCheckSufficientFunds} from '@dfs/useCases/wallet/useCheckSufficientFunds'
import {start} from '@platform/async/start'
import {usePressGuard} from '@platform/async/usePressGuard'
import {pulse} from '@platform/haptics'
import {keyboard} from '@platform/keyboard'
import {useEffect, useEffectEvent} from 'react'
import type {MarkedThreshold} from '../thresholds'
import {useEntryFee} from './useEntryFee'
import {useMilestones} from './useMilestones'
import {useSquadPopUps} from './useSquadPopUps'

const DOUBLE_PRESS_MS = 500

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
  const {minEntryFee} = useSelected(selectSquadActiveStatisticProperties, {
    contestId,
  })
  const {maxEntryFee} = useGetSquadMaxEntryFee({contestId})
  const {isValidEntry, satisfiedLegsRequirement} = useSquadSelectionQualifiers({
    contestId,
  })
  const fee = useEntryFee({minEntryFee, maxEntryFee})
  const {entryFee} = fee
  const milestones = useMilestones({contestId, quoted, entryFee})
  const {close, closeAndTell} = useCloseReview(componentId, {
    isEmpty: !satisfiedLegsRequirement,
  })

  const {xpointCheck} = useXpoint()
  const prepare = useEffectEvent(() => {
    if (isValidEntry) start(xpointCheck({silent: true}))
  })
  useEffect(() => prepare(), [])

  const {showInsufficientFundsPopUp} = useCheckSufficientFunds({componentId})
  const {showDuplicateErrorPopUp} = useSquadPopUps()
  const clearPicks = () =>
    start(async () => {
      await close()
      dispatch(clearSelections({contestId}))
    })

  const onError = async ({error}: {error: Error | null}) => {
    const {errorCode} = (error ?? {}) as {errorCode?: string}
    switch (errorCode) {
      case ErrorCodesEnum.VIOLATED_STATE_ENTRANCE_RESTRICTION:
        openModalV2({
          screen: NAVIGATION_SCREENS.LOCATION.SQUAD_DENIED,
          props: {contestId},
        })
        return
      case ErrorCodesEnum.SELECTIONS_THRESHOLDS_CHANGED: {
        const failure = await milestones.refresh()
        if (failure) tellError(failure)
        return
      }
      case ErrorCodesEnum.DUPLICATE_ENTRY_MAX_ENTRY_FEE_EXCEEDED:
        showDuplicateErrorPopUp({clearPicks})
        return
      default:
        tellError(error)
    }
  }

  const {verifyAndSubmitEntry, isLoading: isSubmitting} =
    useVerifyAndSubmitEntry({
      contestId,
      contestRenderType: ContestRenderTypes.squad,
      contestType: ContestTypes.squad,
      selections: picks && getSquadSelectionIds(picks),
      entryFee,
      prizeType: SquadPrizeTypes.default,
      thresholds: milestones.shown,
      onInsufficientFunds: () => showInsufficientFundsPopUp({entryFee}),
      onError,
      onPending: ({error}) => closeAndTell(getNagAlertMessage({error})),
      onSuccess: () =>
        closeAndTell({
          type: 'success',
          i18nKey: 'pickSelection.successMessage',
        }),
    })

  const guard = usePressGuard(DOUBLE_PRESS_MS)
  const placeEntry = () =>
    guard(() => {
      if (!picks || !entryFee) return
      keyboard.dismiss()
      pulse('impactMedium')
      return verifyAndSubmitEntry()
    })

  const isReady = isValidEntry && !!milestones.shown && !!entryFee?.gt(0)
  return {
    picks,
    minEntryFee,
    maxEntryFee,
    fee,
    milestones,
    isSubmitting,
    isBusy: isSubmitting || milestones.isRefreshing,
    isReady,
    canPlace: isReady && !isSubmitting && milestones.areSettled,
    placeEntry,
  }
}

export type SquadReview = ReturnType<typeof useSquadReview>
