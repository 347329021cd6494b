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
import {followPayments} from '../followPayments'
import {takeBack, tellPayment} from '../tellPayment'
import {tellDeposit} from './followDeposits'
import type {DepositOutcome} from './placeDeposit'

export type DepositCallbacks = {
  /** The amount is the text of whole cents. */
  onSuccess: (result: {amount: string; balanceUpdateFailure: boolean}) => void
  onError?: (error?: unknown) => void
}

const DEFAULT_TEXT = 'errorMessaging.payments.default.content'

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
    if (typeof outcome === 'object' && 'refusal' in outcome) {
      return fail(outcome.refusal)
    }
    if (outcome === 'pending') {
      start(followPayments({isFirstLookOver: true}))
      // Whoever leaves a charge is told at once.
      if (!hasLeft) fail(STILL_PENDING)
    } else if (outcome !== 'told') {
      succeed(amount, method, !outcome.isBalanceNew)
      if (outcome.come === 'twice') tellDeposit('twice', amount.toNumber())
    }
    if (!hasLeft) await pop()
  }
  return {fail, end}
}
