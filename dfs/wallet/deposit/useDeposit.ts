/*
 * Runs a deposit from the press to its end for saved cards, new cards, PayPal and bank pages. Each
 * way begins an attempt, locates the player and only then moves money; the first three meet in
 * pay, which hands the charge to placeDeposit, while a bank's page is recorded first and followed
 * once it reports a payment. What comes out goes to end, which tells the player. After most waits
 * the attempt is asked again whether it is still wanted, since the player may have left meanwhile.
 */
import type {SavedCard} from '@dfs/components/PaymentCards/SavedCreditCard'
import {PaymentMethod} from '@dfs/enums/payments'
import type {Attempt} from '@dfs/services/makeAttempts'
import {pollingPauses} from '@dfs/services/pollingPauses'
import {useConfigService} from '@dfs/useCases/useService'
import {useMoneyline} from '@dfs/useCases/wallet/useMoneyline'
import {usePaymentCard} from '@dfs/useCases/wallet/usePaymentCard'
import {usePayPal} from '@dfs/useCases/wallet/usePayPal'
import {start} from '@platform/async/start'
import {useDidAppear} from '@platform/navigation'
import type Decimal from 'decimal.js'
import {useRef} from 'react'
import {followMoney} from '../followMoney'
import type {MoneylineMethod} from '../moneylinePage'
import {followPaid, openPage, placeDeposit} from './placeDeposit'
import {reportDeposit} from './reportDeposit'
import {useDepositAttempt} from './useDepositAttempt'
import {type DepositCallbacks, useDepositEnd} from './useDepositEnd'
import {
  type CardForm,
  type CardToken,
  useProviderPages,
} from './useProviderPages'

type Payment =
  | ({method: typeof PaymentMethod.NEW_CARD} & CardToken)
  | {
      method: typeof PaymentMethod.EXISTING_CARD
      cardId: string
      cvv: string | undefined
    }
  | {method: typeof PaymentMethod.PAYPAL; orderId: string}

/** The server's, to a charge or a capture. */
type Answer = {_id?: string; amount?: number; error: Error | null}

const NO_CARD = {errorCode: 'localErrors.invalidPaymentCardInputs'}
/**
 * Carries the same code as the error that lookForDeposit gives for an undone deposit.
 */
const REFUSED_BY_PAGE = {errorCode: 'wallet.1.content'}

/**
 * The ways from a press to money in the wallet, one deposit at a time in the whole app.
 * The amount is the one of the press, in cents.
 */
export function useDeposit(callbacks: DepositCallbacks) {
  const configService = useConfigService()
  const {chargeCard} = usePaymentCard()
  const {createPayPalOrder, capturePayPalOrder} = usePayPal()
  const {createDepositOrder} = useMoneyline()
  const {fail, end} = useDepositEnd(callbacks)
  const pages = useProviderPages()
  const {begin, isFree, locate} = useDepositAttempt(fail)
  /** What the player has approved at PayPal and nobody has asked for yet. */
  const approved = useRef<{orderId: string; amount: Decimal}>(undefined)

  const send = (
    payment: Payment,
    charge: {amount: Decimal; xpointToken: string},
  ): Promise<Answer | undefined> => {
    switch (payment.method) {
      case PaymentMethod.PAYPAL: {
        // Cleared before the capture rather than after it, so that a further press can't send the
        // same approval again, whatever the answer is.
        approved.current = undefined
        const {orderId} = payment
        return capturePayPalOrder({orderId, xpointToken: charge.xpointToken})
      }
      case PaymentMethod.NEW_CARD:
      case PaymentMethod.EXISTING_CARD:
        return chargeCard({...payment, ...charge})
    }
  }

  const pay = async (own: Attempt, payment: Payment, amount: Decimal) => {
    // Each charge needs its own look at the place: it gives the token for the charge and the
    // movements that were there before, which can't be this deposit's money.
    const place = await locate(own, fail)
    if (!place) return
    const {method} = payment
    const {xpointToken, others} = place
    // placeDeposit records the deposit before it calls the function below, and doesn't call it at
    // all when another recent deposit came first or the player has changed.
    const outcome = await own.place(() =>
      placeDeposit(
        {method, amount: amount.toNumber(), others},
        async () => {
          const answer = await send(payment, {amount, xpointToken})
          const charged = answer?.amount
          // An answer without an amount, or with 0, reports nothing.
          if (charged) start(() => reportDeposit(charged))
          return answer
        },
        pollingPauses(configService, 'transactions'),
      ),
    )
    // Leaving the screen doesn't drop the outcome: a success is still recorded, but end then
    // neither pops a screen nor repeats that the charge is pending.
    if (outcome) await end(outcome, {amount, method, hasLeft: !own.isWanted()})
  }

  const payBySavedCard = async (
    amount: Decimal,
    /** Nothing while none is selected. */
    card?: SavedCard,
  ) => {
    // Checked before begin, so a press without a card doesn't take up an attempt.
    if (!card) return fail(NO_CARD)
    const own = begin()
    if (!own) return
    const {_id: cardId, cvv} = card
    await pay(own, {method: PaymentMethod.EXISTING_CARD, cardId, cvv}, amount)
  }

  const payByNewCard = async (amount: Decimal, form: CardForm) => {
    const own = begin()
    // Nobody should fill in a form in vain.
    if (!own || !(await isFree()) || !own.isWanted()) return
    // The form takes time, so pay asks once more through locate whether the way is free.
    const card = await pages.askForCard(form)
    if (!card || !own.isWanted()) return
    if ('error' in card) return fail(card.error)
    await pay(own, {method: PaymentMethod.NEW_CARD, ...card}, amount)
  }

  const askForApproval = async (own: Attempt, amount: Decimal) => {
    const place = await locate(own, fail)
    if (!place) return
    const {xpointToken} = place
    const order = await createPayPalOrder({amount, xpointToken})
    if (!own.isWanted()) return
    if (order.error) return fail(order.error)
    const approval = await pages.askPayPal(order)
    if (!approval || !own.isWanted()) return
    if (!approval.orderId) return fail(approval)
    // The amount is kept with the order, because an approval counts only for the amount it was
    // given for.
    approved.current = {orderId: approval.orderId, amount}
  }

  const payByPayPal = async (amount: Decimal) => {
    const own = begin()
    // An approval for 2500 cents serves a second press with 2500 without another visit to PayPal;
    // with 3000 it is dropped and a new one is asked for.
    if (!own) return
    // One is left when nobody could tell the player's place after it.
    if (!approved.current?.amount.equals(amount)) {
      approved.current = undefined
      await askForApproval(own, amount)
    }
    // Still empty when the approval failed or the player left; there is nothing to capture then.
    if (!approved.current) return
    const {orderId} = approved.current
    await pay(own, {method: PaymentMethod.PAYPAL, orderId}, amount)
  }

  const payByBank = async (amount: Decimal, method: MoneylineMethod) => {
    const own = begin()
    const place = own && (await locate(own))
    if (!place) return
    const {xpointToken, others} = place
    const html = await createDepositOrder({amount, method, xpointToken})
    if (!own.isWanted()) return
    if (typeof html !== 'string') return fail(html.error)
    // The record has to exist before the page opens, and followPaid later needs it to find the
    // deposit's turn.
    const deposit = await openPage({amount: amount.toNumber(), others})
    if (!deposit || !own.isWanted()) return

    const payment = await pages.askMoneyline({method, html})
    // From here only a change of player ends it, not leaving the screen, because money may already
    // have moved on the page.
    if (!own.isSamePlayer()) return
    if (!payment || payment === 'failed') {
      // The player may have paid all the same.
      start(followMoney())
      // A page that closed without a word gives no error to show.
      if (payment) fail(REFUSED_BY_PAGE)
      return
    }
    const outcome = await pages.whileProcessing(() =>
      followPaid(
        deposit,
        payment.paymentIdentifier,
        pollingPauses(configService, 'moneylineTransactions'),
      ),
    )
    const {MONEYLINE} = PaymentMethod
    // Both bank ways end under the one method that openPage has recorded.
    if (outcome) await end(outcome, {amount, method: MONEYLINE, hasLeft: false})
  }

  // Whoever is back on this screen has left the card form.
  useDidAppear(pages.leaveCardForm)

  return {fail, payBySavedCard, payByNewCard, payByPayPal, payByBank}
}
