import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {openModalV2} from '@dfs/navigation/modals'
import type {PayPalOrder} from '@dfs/services/PaymentService'
import {start} from '@platform/async/start'
import {Navigation, useNavigation} from '@platform/navigation'
import type Decimal from 'decimal.js'
import {useRef} from 'react'
import type {MoneylineMethod} from '../moneylinePage'

const {ADD_NEW_CARD, DEPOSIT_MODAL_MONEYLINE, PAYMENT_PROCESSING, PAYPAL} =
  NAVIGATION_SCREENS.WALLET

/** A page that succeeds tells so right after it has closed. */
const CLOSING_MS = 100

/** The card itself stays with its processor. */
export type CardToken = {cardToken: string; holderName?: string}

export type CardForm = {
  depositAmount: Decimal
  paySafeToken: string
  paySafeEnv: string
  acceptedPaymentCardTypes: readonly string[]
}

type Card = CardToken | {error: unknown}

/** The pages on which a player pays. Each gives one answer; nothing when it was left. */
export function useProviderPages() {
  const {push} = useNavigation()
  const leaveCardForm = useRef(() => {})

  return {
    askPayPal: ({approvalURL, successURL, cancelURL}: PayPalOrder) =>
      new Promise<{orderId?: string; errorCode?: string} | undefined>(
        resolve => {
          openModalV2({
            screen: PAYPAL,
            props: {
              paypalAuthURI: approvalURL,
              successURL,
              cancelURL,
              onSuccess: resolve,
              onError: resolve,
              onCancel: () => setTimeout(() => resolve(undefined), CLOSING_MS),
            },
          })
        },
      ),

    askMoneyline: (page: {method: MoneylineMethod; html: string}) =>
      new Promise<{paymentIdentifier?: string} | 'failed' | undefined>(
        resolve => {
          openModalV2({
            screen: DEPOSIT_MODAL_MONEYLINE,
            props: {
              ...page,
              onSuccess: (paymentIdentifier?: string) =>
                resolve({paymentIdentifier}),
              onError: () => resolve('failed'),
              onCancel: () => resolve(undefined),
            },
          })
        },
      ),

    askForCard: (form: CardForm) =>
      new Promise<Card | undefined>(resolve => {
        leaveCardForm.current = () => resolve(undefined)
        const passProps = {
          ...form,
          checkLocationAndSubmitDeposit: resolve,
          // A form that can't be shown says so itself, until the player leaves it.
          handleError: (failure?: {error?: unknown}) => {
            if (failure) resolve({error: failure.error})
          },
        }
        push({id: ADD_NEW_CARD, name: ADD_NEW_CARD, passProps}).catch(() =>
          resolve(undefined),
        )
      }),
    leaveCardForm: () => leaveCardForm.current(),

    /** Covers the deposit screen until it is known what became of the money. */
    async whileProcessing<Result>(work: () => Promise<Result>) {
      const cover = {id: PAYMENT_PROCESSING, name: PAYMENT_PROCESSING}
      await push(cover).catch(() => {})
      const result = await work()
      start(Navigation.pop(PAYMENT_PROCESSING))
      return result
    },
  }
}
