/*
 * Takes a withdrawal through its steps at the payment service: create it, set the account, then
 * confirm or cancel. The withdrawal's id ties the steps together, and the caller must carry it
 * along, as nothing is kept here. The account setters all share one call and differ only in the
 * fields they send. Confirming also leaves a mark in the settings and logs the withdrawal.
 */
import type {WithdrawalMethods} from '@dfs/enums/payments'
import {centsText} from '@dfs/services/centsText'
import {store} from '@dfs/store'
import {setHasRequestedWithdrawal} from '@dfs/store/slices/settings'
import {start} from '@platform/async/start'
import type Decimal from 'decimal.js'
import {useCallback} from 'react'
import {useAsyncCallback} from '../useAsyncCallback'
import {useGoogleAnalyticsService, usePaymentService} from '../useService'

/** A withdrawal step by step: nothing is paid out before it is confirmed. */
export function useWithdrawal() {
  const paymentService = usePaymentService()
  const analytics = useGoogleAnalyticsService()

  const [withdrawalCreate, isCreating] = useAsyncCallback(
    async ({
      amount,
      ...wanted
    }: {
      /** In cents. */
      amount: Decimal.Value
      method: WithdrawalMethods
      onCreated?: (withdrawalId: string) => void
    }) => {
      // `onCreated` travels on to the service with the method; it isn't called here.
      const asked = {...wanted, amount: centsText(amount)}
      return {...(await paymentService.withdrawalCreate(asked)), error: null}
    },
    [paymentService],
  )

  // One callback behind all the account setters, so `isSettingAccount` covers whichever of them is
  // running.
  const [setAccount, isSettingAccount] = useAsyncCallback(
    async (
      account: Parameters<typeof paymentService.withdrawalSetAccount>[0],
    ) => ({
      ...(await paymentService.withdrawalSetAccount(account)),
      error: null,
    }),
    [paymentService],
  )
  const withdrawalSetPaypalAccount = useCallback(
    ({
      withdrawalRequestId,
      email,
    }: {
      /**
       * The service knows this as `withdrawalId`, so the setter renames it.
       */
      withdrawalRequestId: string
      /** The player's own unless given. */
      email?: string
    }) => setAccount({withdrawalId: withdrawalRequestId, email}),
    [setAccount],
  )
  const withdrawalSetInterchecksAccount = useCallback(
    (withdrawalId: string) => setAccount({withdrawalId}),
    [setAccount],
  )
  const withdrawalSetMoneylineAccount = useCallback(
    ({
      withdrawalRequestId,
      paymentMethodId,
    }: {
      withdrawalRequestId: string
      paymentMethodId: string
    }) => setAccount({withdrawalId: withdrawalRequestId, paymentMethodId}),
    [setAccount],
  )

  const [withdrawalConfirm, isConfirming] = useAsyncCallback(
    async ({
      withdrawalMethod,
      withdrawalRequestId,
    }: {
      withdrawalMethod: WithdrawalMethods
      withdrawalRequestId: string
    }) => {
      const confirmed = await paymentService.withdrawalConfirm({
        withdrawalId: withdrawalRequestId,
      })
      // Comes after the await: a confirmation that fails leaves neither the mark nor a log entry.
      store.dispatch(setHasRequestedWithdrawal())
      // This step is told the method and the id but no amount, so none can be logged.
      const withdrawal = {amount: undefined, method: withdrawalMethod}
      start(() => analytics.logWithdrawal(withdrawal))
      return {...confirmed, error: null}
    },
    [paymentService, analytics],
  )

  // The loading flag is dropped, so `isLoading` doesn't show a cancellation. The mark in the
  // settings isn't touched either.
  const [cancelWithdrawal] = useAsyncCallback(
    async (withdrawalId: string) => {
      await paymentService.withdrawalCancel(withdrawalId)
      return {error: null}
    },
    [paymentService],
  )

  return {
    isLoading: isCreating || isSettingAccount || isConfirming,
    withdrawalCreate,
    withdrawalSetPaypalAccount,
    withdrawalSetInterchecksAccount,
    withdrawalSetMoneylineAccount,
    withdrawalConfirm,
    cancelWithdrawal,
  }
}
