/*
 * Creates a PayPal order and later captures it, each by one call to the payment service. Nothing
 * is kept between the two steps, so the caller has to bring the order's id to the second.
 */
import {centsText} from '@dfs/services/centsText'
import type Decimal from 'decimal.js'
import {useAsyncCallback} from '../useAsyncCallback'
import {usePaymentService} from '../useService'

/** An order is made, approved by the player on PayPal's page, then captured. */
export function usePayPal() {
  const paymentService = usePaymentService()

  const [createPayPalOrder, isCreating] = useAsyncCallback(
    async ({
      amount,
      xpointToken,
    }: {
      /** In cents. */
      amount: Decimal.Value
      xpointToken?: string
    }) => {
      const order = {amount: centsText(amount), xpointToken}
      const pages = await paymentService.createPayPalOrder(order)
      // `error` comes last, so it wins over a field of that name in the answer.
      return {...pages, error: null}
    },
    [paymentService],
  )

  const [capturePayPalOrder, isCapturing] = useAsyncCallback(
    async (order: {orderId: string; xpointToken?: string}) => ({
      ...(await paymentService.capturePayPalOrder(order)),
      error: null,
    }),
    [paymentService],
  )
  return {
    isLoading: isCreating || isCapturing,
    createPayPalOrder,
    capturePayPalOrder,
  }
}
