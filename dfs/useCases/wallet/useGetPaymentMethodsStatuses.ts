import {useAsyncCallback} from '../useAsyncCallback'
import {usePaymentService} from '../useService'

/** Which ways to pay in and out are open. */
export function useGetPaymentMethodsStatuses() {
  const paymentService = usePaymentService()
  const [getPaymentMethodsStatuses, isLoading] = useAsyncCallback(
    async () => ({
      ...(await paymentService.getPaymentsMethodsAvailability()),
      error: null,
    }),
    [paymentService],
  )
  return {isLoading, getPaymentMethodsStatuses}
}
