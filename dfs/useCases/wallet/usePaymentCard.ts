import type {PaymentService} from '@dfs/services/PaymentService'
import {useCallback} from 'react'
import {useAsyncCallback} from '../useAsyncCallback'
import {usePaymentService} from '../useService'

type Charge = Parameters<PaymentService['chargeCard']>[0]

export function usePaymentCard() {
  const paymentService = usePaymentService()

  const [chargeCard, isCharging] = useAsyncCallback(
    useCallback(
      async (charge: Charge) => {
        const transaction = await paymentService.chargeCard(charge)
        return transaction && {...transaction, error: null}
      },
      [paymentService],
    ),
  )

  const [removeCard, isRemoving] = useAsyncCallback(
    useCallback(
      async (cardId: string) => {
        await paymentService.removeCard({cardId})
        return {error: null}
      },
      [paymentService],
    ),
  )
  return {isLoading: isCharging || isRemoving, chargeCard, removeCard}
}
