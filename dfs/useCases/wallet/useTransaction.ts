// No screen uses it.

import {getUserId} from '@dfs/services/signedInUser'
import {useAsyncCallback} from '../useAsyncCallback'
import {usePaymentService} from '../useService'

/** How far a deposit has come. */
export function useTransaction() {
  const paymentService = usePaymentService()

  // Without a `userId` the signed-in player is looked up at each call, so a change of player needs
  // no new callback.
  const [getTransaction, isLoading] = useAsyncCallback(
    async ({
      userId = getUserId() ?? '',
      ...asked
    }: {
      userId?: string
      transactionId: string
      signal?: AbortSignal
    }) => ({
      ...(await paymentService.getTransaction({userId, ...asked})),
      error: null,
    }),
    [paymentService],
  )

  // Its loading flag is not taken, so `isLoading` below speaks for `getTransaction` alone.
  const [getTransactionByTransactionId] = useAsyncCallback(
    async (asked: {
      /** The payment provider's own number. */
      pnmPaymentIdentifier: string
      signal?: AbortSignal
    }) => {
      // This lookup has no `userId` among its parameters, unlike the one above: it asks for
      // whoever is signed in.
      const userId = getUserId() ?? ''
      const transaction = await paymentService.getTransactionByTransactionId({
        userId,
        ...asked,
      })
      return {...transaction, error: null}
    },
    [paymentService],
  )
  return {isLoading, getTransaction, getTransactionByTransactionId}
}
