import type {PaymentMethod} from '@dfs/enums/payments'
import {getNagAlertMessage} from '@dfs/errors/messages'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {showNagAlert} from '@dfs/navigation/messages'
import {store} from '@dfs/store'
import {setHasDeposited} from '@dfs/store/slices/settings'
import {useAppsflyerEvents} from '@dfs/useCases/attribution/useAppsflyerEvents'
import {useLogDepositEvent} from '@dfs/useCases/attribution/useLogDepositEvent'
import {useFetchWalletBalance} from '@dfs/useCases/wallet/useFetchWalletBalance'
import {inTime} from '@platform/async/inTime'
import {start} from '@platform/async/start'
import {Navigation, useNavigation} from '@platform/navigation'
import type Decimal from 'decimal.js'
import {readLate} from '../openPayments'

export type DepositCallbacks = {
  /** The amount is the text of whole cents. */
  onSuccess: (result: {amount: string; balanceUpdateFailure: boolean}) => void
  onError?: (error?: unknown) => void
}

/** "pending": money may have moved, so the player must not try again. */
export type DepositOutcome = 'completed' | 'pending' | {refusal: unknown}

const DEFAULT_TEXT = 'errorMessaging.payments.default.content'

/** What was said of a deposit before is no longer true. */
const LAST_WORD = '@nagAlerts/deposit'

/** The player learns of a success by then, with the new balance or without. */
const BALANCE_MS = 4000

export const STILL_PENDING = new NetworkingError({
  name: 'pending deposit fallback',
  message: 'Deposit is still pending.',
  errorCode: 'payments.0',
})

/** What the player learns of a deposit, and where that leaves the screen. */
export function useDepositEnd({onSuccess, onError}: DepositCallbacks) {
  const {pop} = useNavigation()
  const {fetchWalletBalance} = useFetchWalletBalance()
  const {sendDepositEvent} = useAppsflyerEvents()
  const {logDeposit} = useLogDepositEvent()

  const fail = (error?: unknown, defaultKey = DEFAULT_TEXT) => {
    if (error) {
      const message = getNagAlertMessage({error, defaultKey})
      start(Navigation.dismissOverlay(LAST_WORD))
      showNagAlert({
        ...message,
        nagAlertId: LAST_WORD,
        // The pages of this deposit may still be closing.
        disableModalDismiss: true,
      })
    }
    onError?.(error)
  }

  const succeed = async (amount: Decimal, method: PaymentMethod) => {
    start(() => sendDepositEvent(amount))
    start(() => logDeposit({amount, method}))
    store.dispatch(setHasDeposited({hasDeposited: true}))
    const balance = await inTime(fetchWalletBalance(), BALANCE_MS, undefined)
    const balanceUpdateFailure = !balance || !!balance.error
    start(() => onSuccess({amount: amount.toFixed(), balanceUpdateFailure}))
  }

  const end = async (
    outcome: DepositOutcome,
    {
      amount,
      method,
      hasLeft,
    }: {amount: Decimal; method: PaymentMethod; hasLeft: boolean},
  ) => {
    if (typeof outcome === 'object') return fail(outcome.refusal)
    if (outcome === 'completed') {
      await succeed(amount, method)
    } else {
      start(readLate(fetchWalletBalance))
      // Whoever leaves a charge is told at once.
      if (!hasLeft) fail(STILL_PENDING)
    }
    if (!hasLeft) await pop()
  }
  return {fail, end}
}
