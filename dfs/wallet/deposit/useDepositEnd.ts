/*
 * Translates the news of a settled deposit into messages, tracking, callbacks and navigation. end
 * walks through the news in order and hands each word to succeed, fail or tellDeposit, then closes
 * the screen unless the deposit came to nothing or the player has already left.
 */
import type {PaymentMethod} from '@dfs/enums/payments'
import {getNagAlertMessage} from '@dfs/errors/messages'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {store} from '@dfs/store'
import {setHasDeposited} from '@dfs/store/slices/settings'
import {useAppsflyerEvents} from '@dfs/useCases/attribution/useAppsflyerEvents'
import {useLogDepositEvent} from '@dfs/useCases/attribution/useLogDepositEvent'
import {start} from '@platform/async/start'
import {useNavigation} from '@platform/navigation'
import type Decimal from 'decimal.js'
import {takeBack, tellPayment} from '../tellPayment'
import type {SettledDeposit} from './settleDeposit'
import {tellDeposit} from './tellDeposit'

export type DepositCallbacks = {
  /** The amount is the text of whole cents. */
  onSuccess: (result: {amount: string; balanceUpdateFailure: boolean}) => void
  onError?: (error?: unknown) => void
}

const DEFAULT_TEXT = 'errorMessaging.payments.default.content'

/**
 * One shared error for every case of waiting, also used by useDepositAttempt when an earlier
 * deposit or a running attempt blocks a new one.
 */
export const STILL_PENDING = new NetworkingError({
  name: 'pending deposit fallback',
  message: 'Deposit is still pending.',
  errorCode: 'payments.0',
})

/** What the player learns of a deposit, and where that leaves the screen. */
export function useDepositEnd({onSuccess, onError}: DepositCallbacks) {
  const {pop} = useNavigation()
  const {sendDepositEvent} = useAppsflyerEvents()
  const {logDeposit} = useLogDepositEvent()

  const fail = (error?: unknown, defaultKey = DEFAULT_TEXT) => {
    // Without an error no message appears, but onError still runs, so the caller learns of the
    // failure either way.
    if (error) tellPayment('deposit', getNagAlertMessage({error, defaultKey}))
    onError?.(error)
  }

  const succeed = (
    amount: Decimal,
    method: PaymentMethod,
    balanceUpdateFailure: boolean,
  ) => {
    start(() => sendDepositEvent(amount))
    start(() => logDeposit({amount, method}))
    store.dispatch(setHasDeposited({hasDeposited: true}))
    takeBack('deposit')
    // toFixed without an argument writes plain digits and no exponent: 2500 cents become "2500".
    start(() => onSuccess({amount: amount.toFixed(), balanceUpdateFailure}))
  }

  const end = async (
    settled: SettledDeposit,
    {
      amount,
      method,
      hasLeft,
    }: {amount: Decimal; method: PaymentMethod; hasLeft: boolean},
  ) => {
    // The list may be empty, when another window has told everything; then only the screen closes.
    for (const word of settled.news) {
      switch (word) {
        case 'done':
          // The money has come even if the fresh balance hasn't; the callback gets that as a
          // failed update, not as a failed deposit.
          succeed(amount, method, !settled.isBalanceNew)
          break
        case 'twice':
          tellDeposit(settled.deposit, word)
          break
        case 'undone':
          // Returns before the pop, so the form stays open for another try. Only an undone
          // standing carries an error.
          return fail(settled.is === 'undone' ? settled.error : undefined)
        default:
          // Whoever leaves a charge is told at once.
          if (!hasLeft) fail(STILL_PENDING)
      }
    }
    if (!hasLeft) await pop()
  }
  return {fail, end}
}
