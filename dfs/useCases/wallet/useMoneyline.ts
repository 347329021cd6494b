/*
 * Builds the page on which a player pays or saves an account. A deposit first creates an order and
 * takes the token from the answer, while a withdrawal method starts from a token the caller
 * already holds. Both then use the same page builder, and both hand what goes wrong to
 * `handleNetworkError`.
 */
import {handleNetworkError} from '@dfs/errors/failures'
import {centsText} from '@dfs/services/centsText'
import {type MoneylineMethod, moneylinePage} from '@dfs/wallet/moneylinePage'
import type Decimal from 'decimal.js'
import {useCallback} from 'react'
import {useConfigService, usePaymentService} from '../useService'

/** Bank transfers and Venmo; both resolve to the page on which the player goes on. */
export function useMoneyline() {
  const paymentService = usePaymentService()
  const configService = useConfigService()

  const pageFor = useCallback(
    (
      method: MoneylineMethod,
      token: string,
      purpose: 'pay' | 'saveAccount',
    ): string => {
      const script = configService.getUrl('moneyline') ?? ''
      return moneylinePage({script, method, token, purpose})
    },
    [configService],
  )

  const createDepositOrder = useCallback(
    async ({
      method,
      amount,
      xpointToken,
    }: {
      method: MoneylineMethod
      /** In cents. */
      amount: Decimal.Value
      xpointToken?: string
    }) => {
      try {
        const order = {amount: centsText(amount), xpointToken}
        const {secure_smart_token: token} =
          await paymentService.createMoneylineOrder(order)
        // Inside the `try`, so a failure to build the page is handled like a failed order.
        return pageFor(method, token, 'pay')
      } catch (failure) {
        return handleNetworkError(failure)
      }
    },
    [paymentService, pageFor],
  )

  const addWithdrawalMethod = useCallback(
    async ({
      method,
      smartToken,
    }: {
      method: MoneylineMethod
      smartToken: string
    }) => {
      try {
        // Nothing is requested here; the function is async so that callers can await it just like
        // the deposit.
        return pageFor(method, smartToken, 'saveAccount')
      } catch (failure) {
        return handleNetworkError(failure)
      }
    },
    [pageFor],
  )
  return {createDepositOrder, addWithdrawalMethod}
}
