import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {PaymentMethod} from '@dfs/enums/payments'
import {getNagAlertMessage} from '@dfs/errors/messages'
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {wasRefused} from '@dfs/errors/wasRefused'
import {showNagAlert} from '@dfs/navigation/messages'
import {rememberPlayer} from '@dfs/services/signedInUser'
import {store} from '@dfs/store'
import {setHasDeposited} from '@dfs/store/slices/settings'
import {useAppsflyerEvents} from '@dfs/useCases/attribution/useAppsflyerEvents'
import {useLogDepositEvent} from '@dfs/useCases/attribution/useLogDepositEvent'
import {useXpoint} from '@dfs/useCases/geolocation/useXpoint'
import {useConfigService} from '@dfs/useCases/useService'
import {useFetchWalletBalance} from '@dfs/useCases/wallet/useFetchWalletBalance'
import {useMoneyline} from '@dfs/useCases/wallet/useMoneyline'
import {usePaymentCard} from '@dfs/useCases/wallet/usePaymentCard'
import {usePayPal} from '@dfs/useCases/wallet/usePayPal'
import {useTransaction} from '@dfs/useCases/wallet/useTransaction'
import {start} from '@platform/async/start'
import {Navigation, useDidAppear, useNavigation} from '@platform/navigation'
import type Decimal from 'decimal.js'
import type {MoneylineMethod} from '../moneylinePage'
import {useStay} from '../useStay'
import {type DepositOutcome, pollTransaction} from './pollTransaction'
import {reportDeposit} from './reportDeposit'
import {
  type CardForm,
  type CardToken,
  useProviderPages,
} from './useProviderPages'

export type DepositCallbacks = {
  /** The amount is the text of whole cents. */
  onSuccess: (result: {amount: string; balanceUpdateFailure: boolean}) => void
  onError?: (error?: unknown) => void
}

type Failure = {
  error?: unknown
  /** Money may have moved, so the player must not try again. */
  mayBeBooked?: boolean
  exitDepositScreen?: boolean
}

type Payment =
  | ({method: typeof PaymentMethod.NEW_CARD} & CardToken)
  | {method: typeof PaymentMethod.EXISTING_CARD; cardId: string; cvv?: string}
  | {method: typeof PaymentMethod.PAYPAL; orderId: string}

const PENDING_TEXT = 'errorMessaging.payments.0.content'
const DEFAULT_TEXT = 'errorMessaging.payments.default.content'
const POLLING = 'defaults.settings.polling'

const STILL_PENDING = new NetworkingError({
  name: 'pending deposit fallback',
  message: 'Deposit is still pending.',
  errorCode: 'payments.0',
})

/**
 * The ways from a press to money in the wallet. Each goes on until the deposit has come,
 * failed or been given up; the caller lets one run at a time. The amount is the one of
 * the press, in cents.
 */
export function useDeposit({onSuccess, onError}: DepositCallbacks) {
  const {pop} = useNavigation()
  const configService = useConfigService()
  const {xpointCheck} = useXpoint()
  const {chargeCard} = usePaymentCard()
  const {createPayPalOrder, capturePayPalOrder} = usePayPal()
  const {createDepositOrder} = useMoneyline()
  const {getTransaction, getTransactionByTransactionId} = useTransaction()
  const {fetchWalletBalance} = useFetchWalletBalance()
  const {sendDepositEvent} = useAppsflyerEvents()
  const {logDeposit} = useLogDepositEvent()
  const pages = useProviderPages()

  const stay = useStay()
  const hasLeft = () => stay.current.signal.aborted

  const fail = async ({
    error,
    mayBeBooked = false,
    exitDepositScreen = false,
  }: Failure = {}) => {
    if (mayBeBooked) start(fetchWalletBalance())
    if (error) {
      const message = getNagAlertMessage({
        error,
        i18nKey: mayBeBooked ? PENDING_TEXT : undefined,
        defaultKey: DEFAULT_TEXT,
      })
      // The pages of this deposit may still be closing.
      showNagAlert({...message, disableModalDismiss: true})
    }
    onError?.(error)
    if (exitDepositScreen) await pop()
  }

  /** Nothing when the player may not play here, can't be found or has left the screen. */
  const locate = async (onRefusal: () => unknown) => {
    const check = await xpointCheck({onError: onRefusal})
    if (check.outcome !== 'allowed' || hasLeft()) return undefined
    return {xpointToken: check.xpointResult.jwt}
  }

  const succeed = async (amount: Decimal, method: PaymentMethod) => {
    start(sendDepositEvent(amount))
    logDeposit({amount, method})
    store.dispatch(setHasDeposited({hasDeposited: true}))
    const {error} = await fetchWalletBalance()
    onSuccess({amount: amount.toFixed(), balanceUpdateFailure: !!error})
    await pop()
  }

  const end = async (
    outcome: DepositOutcome,
    amount: Decimal,
    method: PaymentMethod,
  ) => {
    if (outcome === 'completed') return succeed(amount, method)
    const error = typeof outcome === 'object' ? outcome.error : STILL_PENDING
    const exitDepositScreen = outcome !== 'left'
    await fail({error, mayBeBooked: true, exitDepositScreen})
  }

  const send = (payment: Payment, amount: Decimal, xpointToken: string) =>
    payment.method === PaymentMethod.PAYPAL
      ? capturePayPalOrder({orderId: payment.orderId, xpointToken})
      : chargeCard({...payment, amount, xpointToken})

  const pay = async (payment: Payment, amount: Decimal) => {
    const place = await locate(fail)
    if (!place) return
    const isSamePlayer = rememberPlayer()
    const answer = await send(payment, amount, place.xpointToken)
    // The message would be about somebody else's money.
    if (!isSamePlayer()) return
    if (!answer || !('_id' in answer) || !answer._id) {
      const error = answer?.error ?? STILL_PENDING
      return fail({error, mayBeBooked: !wasRefused(error)})
    }
    if (answer.amount) reportDeposit(answer.amount)

    const outcome = await pollTransaction({
      delays: configService.getValue(`${POLLING}.transactions`, [500, 1250]),
      read: () =>
        getTransaction({transactionId: answer._id, controller: stay.current}),
      signal: stay.current.signal,
    })
    if (isSamePlayer()) await end(outcome, amount, payment.method)
  }

  const payByPayPal = async (amount: Decimal) => {
    const place = await locate(fail)
    if (!place) return
    const order = await createPayPalOrder({amount, ...place})
    if (hasLeft()) return
    if (order.error) return fail({error: order.error})
    const approval = await pages.askPayPal(order)
    if (!approval || hasLeft()) return
    if (!approval.orderId) return fail({error: approval})
    const {orderId} = approval
    await pay({method: PaymentMethod.PAYPAL, orderId}, amount)
  }

  const payByBank = async (amount: Decimal, method: MoneylineMethod) => {
    const place = await locate(() => {})
    if (!place) return
    const html = await createDepositOrder({amount, method, ...place})
    if (hasLeft()) return
    if (typeof html !== 'string') return fail({error: html.error})

    const isSamePlayer = rememberPlayer()
    const payment = await pages.askMoneyline({method, html})
    if (!payment || !isSamePlayer()) return
    if (payment === 'failed') return fail()
    const {paymentIdentifier} = payment
    if (!paymentIdentifier) return end('pending', amount, method)

    await pages.showProcessing()
    const outcome = await pollTransaction({
      delays: configService.getValue(
        `${POLLING}.moneylineTransactions`,
        [2000, 2000, 2000],
      ),
      read: () =>
        getTransactionByTransactionId({
          pnmPaymentIdentifier: paymentIdentifier,
          controller: stay.current,
        }),
      signal: stay.current.signal,
    })
    await Navigation.pop(NAVIGATION_SCREENS.WALLET.PAYMENT_PROCESSING)
    if (isSamePlayer()) await end(outcome, amount, PaymentMethod.MONEYLINE)
  }

  const payByNewCard = async (amount: Decimal, form: CardForm) => {
    const card = await pages.askForCard(form)
    if (!card || hasLeft()) return
    if ('error' in card) return fail({error: card.error})
    await pay({method: PaymentMethod.NEW_CARD, ...card}, amount)
  }

  // Whoever is back on this screen has left the card form.
  useDidAppear(pages.leaveCardForm)

  return {fail, pay, payByPayPal, payByBank, payByNewCard}
}
