import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'
import {PickEmPrizeTypes} from '@dfs/enums/entries'
import {ErrorCodesEnum} from '@dfs/enums/errorCodes'
import {handleNetworkError} from '@dfs/errors/failures'
import {getNagAlertMessage} from '@dfs/errors/messages'
import {showNagAlert} from '@dfs/navigation/messages'
import {openModalV2} from '@dfs/navigation/modals'
import type {CreatedEntry, PrizesPerGroup} from '@dfs/services/ContestService'
import type {NagAlertOptions} from '@dfs/setup/hostTypes'
import {useAppDispatch} from '@dfs/store'
import type {WheelSegment} from '@dfs/store/records'
import {clearPicks} from '@dfs/store/slices/pickEm'
import {useVerifyAndSubmitEntry} from '@dfs/useCases/entries/useVerifyAndSubmitEntry'
import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'
import type Decimal from 'decimal.js'
import {useEffect, useRef} from 'react'
import type {WheelsPickRow} from './review/pickRows'
import {useShowDuplicateEntryError} from './review/useShowDuplicateEntryError'
import {getWheelSpinPropsFromMultiLineEntry} from './wheelSpin'

const {
  VIOLATED_STATE_RESTRICTION_FOR_WHEELS,
  DUPLICATE_ENTRY_MAX_ENTRY_FEE_EXCEEDED,
} = ErrorCodesEnum

export type SpinToShow = ReturnType<
  typeof getWheelSpinPropsFromMultiLineEntry<
    readonly WheelsPickRow[],
    Readonly<Record<string, string>>,
    WheelSegment
  >
>

/**
 * Places an entry for the wheel and hands over the spin that the server drew for it.
 * What was paid for is always told, also when there is no spin to show.
 */
export function useSpinEntry({
  componentId,
  contestId,
  entrySelections,
  rawSelections,
  entryFee,
  prizesPerGroup,
  wheelLayout,
  closesFor = [],
  showSpin,
  onInsufficientFunds,
}: {
  /** Of the screen, which stands in the modal of the review. */
  componentId: string
  contestId: string
  entrySelections: readonly WheelsPickRow[]
  /** Choice by question. */
  rawSelections: Readonly<Record<string, string>>
  /** In cents. */
  entryFee: Decimal | null
  prizesPerGroup?: PrizesPerGroup
  wheelLayout?: readonly WheelSegment[]
  /** Refusals after which the picks can't be entered any more. */
  closesFor?: readonly string[]
  showSpin: (spin: SpinToShow) => void
  onInsufficientFunds: () => void
}) {
  const dispatch = useAppDispatch()
  const contest = {contestId, contestRenderType: ContestRenderTypes.wheels}

  const isThere = useRef(false)
  useEffect(() => {
    isThere.current = true
    return () => {
      isThere.current = false
    }
  }, [])

  const leave = async () => {
    await Navigation.dismissModal(componentId)
    dispatch(clearPicks(contest))
  }
  /** The message outlives the modal, or it would go with it. */
  const leaveAndTell = async (alert: NagAlertOptions) => {
    await leave()
    showNagAlert({...alert, disableModalDismiss: true})
  }

  const spinOf = (entry: CreatedEntry | undefined): SpinToShow | undefined => {
    if (!entry || !entryFee) return
    try {
      return getWheelSpinPropsFromMultiLineEntry({
        entry: {
          _id: entry._id,
          prizeData: entry.prizeData,
          entryFee: entry.entryFee ?? entryFee,
          contestId,
          selections: entrySelections,
          rawSelections,
        },
        wheelLayout,
      })
    } catch (error) {
      handleNetworkError(error)
    }
  }

  const {showDuplicateEntryError} = useShowDuplicateEntryError({
    clearPicks: () => start(leave()),
  })
  const tellRefusal = ({error}: {error: Error | null}) => {
    const code = String((error as {errorCode?: unknown} | null)?.errorCode)
    const alert = getNagAlertMessage({error})
    if (code === VIOLATED_STATE_RESTRICTION_FOR_WHEELS) {
      openModalV2({
        screen: NAVIGATION_SCREENS.LOCATION.WHEELS_DENIED,
        props: {contestId},
      })
    } else if (code === DUPLICATE_ENTRY_MAX_ENTRY_FEE_EXCEEDED) {
      showDuplicateEntryError()
    } else if (closesFor.includes(code)) {
      return leaveAndTell(alert)
    } else {
      showNagAlert(alert)
    }
  }

  const {verifyAndSubmitEntry, isLoading} = useVerifyAndSubmitEntry({
    ...contest,
    contestType: ContestTypes.multiLine,
    prizeType: PickEmPrizeTypes.wheels,
    selections: rawSelections,
    entryFee,
    prizesPerGroup,
    onInsufficientFunds,
    onError: tellRefusal,

    onSuccess: ({entry}) => {
      if (!isThere.current) {
        return leaveAndTell({
          type: 'success',
          i18nKey: 'pickSelection.successMessage',
        })
      }
      const spin = spinOf(entry)
      if (spin) return showSpin(spin)
      const errorCode = 'localErrors.wheelLayoutDoesNotMatchPrize'
      return leaveAndTell(getNagAlertMessage({error: {errorCode}}))
    },

    onPending: ({entry, error}) => {
      const alert = getNagAlertMessage({error})
      const spin = isThere.current ? spinOf(entry) : undefined
      // Without a spin nobody may take it for a failure and pay again.
      if (!spin) return leaveAndTell(alert)
      showNagAlert(alert)
      showSpin(spin)
    },
  })

  return {verifyAndSubmitEntry, isLoading}
}
