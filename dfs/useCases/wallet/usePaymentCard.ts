/*
 * Charges a card or removes one through the payment service, with one loading flag for both.
 */
import type {PaymentService} from '@dfs/services/PaymentService'
import {useAsyncCallback} from '../useAsyncCallback'
import {usePaymentService} from '../useService'

type Charge = Parameters<PaymentService['chargeCard']>[0]

export function usePaymentCard() {
  const paymentService = usePaymentService()

  const [chargeCard, isCharging] = useAsyncCallback(
    async (charge: Charge) => {
      const transaction = await paymentService.chargeCard(charge)
      // An empty answer is returned as it is, without an `error` field, so callers must check for
      // it before reading one.
      return transaction && {...transaction, error: null}
    },
    [paymentService],
  )

  const [removeCard, isRemoving] = useAsyncCallback(
    async (cardId: string) => {
      await paymentService.removeCard({cardId})
      return {error: null}
    },
    [paymentService],
  )
  return {isLoading: isCharging || isRemoving, chargeCard, removeCard}
}
