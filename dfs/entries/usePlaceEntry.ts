import {ErrorCodesEnum} from '@dfs/enums/errorCodes'
import {tellError} from '@dfs/errors/tellError'
import {
  type EntryOutcomes,
  type PaidEntry,
  useVerifyAndSubmitEntry,
} from '@dfs/useCases/entries/useVerifyAndSubmitEntry'
import {useXpoint} from '@dfs/useCases/geolocation/useXpoint'
import {useCheckSufficientFunds} from '@dfs/useCases/wallet/useCheckSufficientFunds'
import {useFetchWalletBalance} from '@dfs/useCases/wallet/useFetchWalletBalance'
import {start} from '@platform/async/start'
import {usePressGuard} from '@platform/async/usePressGuard'
import {pulse} from '@platform/haptics'
import {wasRefused} from '@platform/http/refusals'
import {keyboard} from '@platform/keyboard'
import {useEffect, useEffectEvent} from 'react'
import {pendingAlert} from './tellEntry'
import {useCloseReview} from './useCloseReview'

const DOUBLE_PRESS_MS = 500

const {QUESTION_LOCKED, QUESTION_SUSPENDED} = ErrorCodesEnum
const PICK_IS_GONE: readonly unknown[] = [QUESTION_LOCKED, QUESTION_SUSPENDED]

/** Places what a review shows: pick'em, wheels and squads all do it so. */
export function usePlaceEntry({
  componentId,
  isValid,
  isEmpty,
  entry,
  recheckPicks,
  onError = ({error}) => tellError(error),
  ...outcomes
}: {
  componentId: string
  /** Whether the picks make an entry; then the player's place is looked up ahead. */
  isValid: boolean
  /** A review without picks closes itself. */
  isEmpty: boolean
  entry: PaidEntry
  /** After a refusal. Takes back and names the picks that went, and resolves to their number. */
  recheckPicks: () => Promise<number>
  /** Each stands in for what a review does by itself. */
} & Pick<EntryOutcomes, 'onError' | 'onPending' | 'onSuccess'>) {
  const {fetchWalletBalance} = useFetchWalletBalance()
  const {xpointCheck} = useXpoint()
  const prepare = useEffectEvent(() => {
    start(fetchWalletBalance())
    if (isValid) start(xpointCheck({silent: true}))
  })
  useEffect(() => {
    prepare()
    return () => keyboard.dismiss()
  }, [])

  const {showInsufficientFundsPopUp} = useCheckSufficientFunds({componentId})
  const {verifyAndSubmitEntry, isLoading} = useVerifyAndSubmitEntry({
    ...entry,
    onInsufficientFunds: () =>
      showInsufficientFundsPopUp({entryFee: entry.entryFee}),
    onError: async result => {
      const {error} = result
      const recheck = wasRefused(error) ? recheckPicks() : 0
      const code = (error as {errorCode?: unknown} | null)?.errorCode
      if (PICK_IS_GONE.includes(code) && (await recheck)) return
      return onError(result)
    },
    onPending: result => closeAndTell(pendingAlert(result)),
    onSuccess: ({isEarlier, entry: {entryFee}}) =>
      closeAndTell({
        type: 'success',
        i18nKey: `pickSelection.${isEarlier ? 'earlier' : 'success'}Message`,
        additionalOptions: {entryFee},
      }),
    ...outcomes,
  })
  const {close, closeAndTell, isOver} = useCloseReview({
    isEmpty: isEmpty && !isLoading,
  })

  const once = usePressGuard(DOUBLE_PRESS_MS)
  const placeEntry = () =>
    once(() => {
      keyboard.dismiss()
      pulse('impactMedium')
      return verifyAndSubmitEntry()
    })

  return {
    placeEntry,
    close,
    /** Until the review has gone, so that it offers nothing beside what was placed. */
    isBusy: isLoading || isOver,
  }
}
