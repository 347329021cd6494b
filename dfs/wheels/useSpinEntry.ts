/*
 * Describes a paid wheel entry and supplies the handlers for its outcomes; submitting is up to the
 * caller, as in useSpinPage. A success or a pending result is first checked for belonging to an
 * earlier press, then for a player who has left, and is then turned into a spin for showSpin.
 * Where no spin comes of it, the modal is closed and a message tells what happened. An ordinary
 * failure leaves page and picks in place for another try.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {clearEnteredPicks} from '@dfs/entries/clearEnteredPicks'
import {keepSpin} from '@dfs/entries/keepPicks'
import {pendingAlert} from '@dfs/entries/tellEntry'
import {ContestRenderTypes, ContestTypes} from '@dfs/enums/contests'
import {PickEmPrizeTypes} from '@dfs/enums/entries'
import {ErrorCodesEnum} from '@dfs/enums/errorCodes'
import {handleNetworkError} from '@dfs/errors/failures'
import {getNagAlertMessage} from '@dfs/errors/messages'
import {showNagAlert} from '@dfs/navigation/messages'
import {openModalV2} from '@dfs/navigation/modals'
import type {CreatedEntry, PrizesPerGroup} from '@dfs/services/ContestService'
import type {NagAlertOptions} from '@dfs/setup/hostTypes'
import type {WheelSegment} from '@dfs/store/records'
import type {
  EntryOutcomes,
  PaidEntry,
} from '@dfs/useCases/entries/useVerifyAndSubmitEntry'
import {start} from '@platform/async/start'
import {useHasLeft, useNavigation} from '@platform/navigation'
import type Decimal from 'decimal.js'
import type {WheelsPickRow} from './review/pickRows'
import {useShowDuplicateEntryError} from './review/useShowDuplicateEntryError'
import {getWheelSpinPropsFromMultiLineEntry} from './wheelSpin'

const {
  VIOLATED_STATE_RESTRICTION_FOR_WHEELS,
  DUPLICATE_ENTRY_MAX_ENTRY_FEE_EXCEEDED,
} = ErrorCodesEnum

/**
 * Derived from the mapping function, so a change to what it returns reaches showSpin and the
 * page's props by itself.
 */
export type SpinToShow = ReturnType<
  typeof getWheelSpinPropsFromMultiLineEntry<
    readonly WheelsPickRow[],
    Readonly<Record<string, string>>,
    WheelSegment
  >
>

/**
 * An entry for the wheel, and what comes of it: the spin that the server drew. What was
 * paid for is always told, also when there is no spin to show.
 */
export function useSpinEntry({
  contestId,
  entrySelections,
  rawSelections,
  entryFee,
  prizesPerGroup,
  wheelLayout,
  closesFor = [],
  showSpin,
}: {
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
  showSpin: (spin: SpinToShow) => unknown
}) {
  const entry: PaidEntry = {
    contestId,
    contestRenderType: ContestRenderTypes.wheels,
    contestType: ContestTypes.multiLine,
    prizeType: PickEmPrizeTypes.wheels,
    selections: rawSelections,
    entryFee,
    prizesPerGroup,
  }
  const {dismissModal} = useNavigation()
  const hasLeft = useHasLeft()
  // Keeps the picks first and then shows the spin; on useSpinPage an effect keeps them again, with
  // its own note of whether the spin was seen.
  const show = (spin: SpinToShow) => {
    // Its page takes a moment to come.
    keepSpin({contestId, selections: rawSelections})
    return showSpin(spin)
  }

  // The picks are cleared after the modal is gone, so they don't vanish from a page still in view.
  const leave = async () => {
    await dismissModal()
    clearEnteredPicks(entry)
  }
  /** The message outlives the modal, or it would go with it. */
  const tell = (alert: NagAlertOptions) =>
    showNagAlert({...alert, disableModalDismiss: true})
  const leaveAndTell = async (alert: NagAlertOptions) => {
    await leave()
    tell(alert)
  }

  // Gives undefined without an entry, without a fee or when the mapping throws. The callers take
  // that as "nothing to show" and tell the player in words.
  const spinOf = (entry: CreatedEntry | undefined): SpinToShow | undefined => {
    // A Decimal is an object and so truthy even at zero: a fee of 0 passes, null doesn't.
    if (!entry || !entryFee) return
    try {
      // The fee on the entry goes first; the one asked for steps in where the entry has none.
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
      // Reported but not thrown on: the entry exists by now, and an exception would keep the
      // callers from telling so.
      handleNetworkError(error)
    }
  }

  const {showDuplicateEntryError} = useShowDuplicateEntryError({
    clearPicks: () => start(leave()),
  })
  const onError: NonNullable<EntryOutcomes['onError']> = ({error}) => {
    // A missing error or code becomes the text "undefined" and ends in the last branch, the plain
    // alert.
    const code = String((error as {errorCode?: unknown} | null)?.errorCode)
    const alert = getNagAlertMessage({error})
    // The two codes with an answer of their own are tested before closesFor, so listing them there
    // has no effect.
    if (code === VIOLATED_STATE_RESTRICTION_FOR_WHEELS) {
      openModalV2({
        screen: NAVIGATION_SCREENS.LOCATION.WHEELS_DENIED,
      })
    } else if (code === DUPLICATE_ENTRY_MAX_ENTRY_FEE_EXCEEDED) {
      showDuplicateEntryError()
    } else if (closesFor.includes(code)) {
      // Returned, so that a caller can wait until the modal is closed and the message shown.
      return leaveAndTell(alert)
    } else {
      showNagAlert(alert)
    }
  }

  /** What an earlier press has staked isn't this one's spin: the player may still want it. */
  const isOther = ({
    isEarlier,
    entry,
  }: {
    /**
     * With 500 cents staked earlier and 1000 asked for now, the entry is another one; with 500
     * both times it counts as this press's spin. The amounts are compared by eq, as === would
     * compare the Decimal objects. An entry without a fee is never taken for another.
     */
    isEarlier: boolean
    entry?: CreatedEntry
  }) => isEarlier && !!entry?.entryFee && !entryFee?.eq(entry.entryFee)

  const onSuccess: EntryOutcomes['onSuccess'] = result => {
    const {entry} = result
    // Told without leaving: page and picks stay, so the player can still enter at the present fee.
    if (isOther(result)) {
      return tell({
        type: 'success',
        i18nKey: 'pickSelection.earlierMessage',
        additionalOptions: {entryFee: entry.entryFee},
      })
    }
    // Asked before the spin is worked out, since nobody is there to watch it. leave still runs, as
    // it also clears the picks.
    if (hasLeft()) {
      return leaveAndTell({
        type: 'success',
        i18nKey: 'pickSelection.successMessage',
      })
    }
    const spin = spinOf(entry)
    if (spin) return show(spin)
    // The entry is paid for but can't be drawn, so a local code picks the message.
    const errorCode = 'localErrors.wheelLayoutDoesNotMatchPrize'
    return leaveAndTell(getNagAlertMessage({error: {errorCode}}))
  }

  const onPending: EntryOutcomes['onPending'] = async result => {
    const {entry} = result
    const alert = pendingAlert(result)
    if (isOther(result)) return tell(alert)
    // Closes the modal but leaves the picks, unlike leave: without an entry nothing here shows
    // that they were placed.
    if (!entry) {
      await dismissModal()
      return tell(alert)
    }
    // A player who has left is treated like a spin that can't be drawn: both end in leaving and
    // the pending message.
    const spin = hasLeft() ? undefined : spinOf(entry)
    // Without a spin nobody may take it for a failure and pay again.
    if (!spin) return leaveAndTell(alert)
    // leave isn't called on this path, so the alert does without disableModalDismiss.
    showNagAlert(alert)
    return show(spin)
  }

  return {entry, onError, onSuccess, onPending}
}
