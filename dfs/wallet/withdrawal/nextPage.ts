import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {WithdrawalMethods} from '@dfs/enums/payments'
import type {
  WithdrawalRefunds,
  WithdrawalRequest,
} from '@dfs/services/PaymentService'
import Decimal from 'decimal.js'

const {FULLY_REFUNDED, INTERCHECKS, MONEYLINE, PAYPAL} = WithdrawalMethods
const SCREENS = NAVIGATION_SCREENS.WALLET

/** The withdraw screen's; every later page tells it how the withdrawal ended. */
export type WithdrawalCallbacks = {
  /** From the page that ended it. */
  onSuccess: (componentId?: string) => Promise<void>
  /** Without an error the provider's page failed. */
  onError: (error?: unknown) => void
}

type Amounts = {
  withdrawalRequestId: string
  /** In cents, as the one below. What leaves the wallet. */
  totalAmount: Decimal
  /** What of it goes to the chosen method, after refunds. */
  withdrawalAmount: Decimal
}

export type ConfirmationProps = Amounts &
  WithdrawalCallbacks & {
    withdrawalMethod: WithdrawalMethods
    refunds?: WithdrawalRefunds | null
  }

const amountsOf = ({
  _id,
  totalAmount,
  withdrawalAmount,
}: WithdrawalRequest): Amounts => ({
  withdrawalRequestId: _id,
  totalAmount: new Decimal(totalAmount),
  withdrawalAmount: new Decimal(withdrawalAmount),
})

const page = (name: string, passProps: object) => ({id: name, name, passProps})

/** Where a player confirms what was asked for so far. */
export function confirmationPage(
  request: WithdrawalRequest,
  callbacks: WithdrawalCallbacks,
  withdrawalMethod: WithdrawalMethods = request.method,
) {
  const props: ConfirmationProps = {
    ...amountsOf(request),
    ...callbacks,
    withdrawalMethod,
    refunds: request.refunds,
  }
  return page(SCREENS.WITHDRAWAL_REFUNDS, props)
}

/** The page that the server's choice of method calls for; nothing for an unknown one. */
export function nextPage(
  request: WithdrawalRequest,
  pressed: WithdrawalMethods,
  callbacks: WithdrawalCallbacks,
) {
  const props = {...amountsOf(request), ...callbacks}
  switch (request.method) {
    case FULLY_REFUNDED:
      return confirmationPage(request, callbacks)
    case PAYPAL:
      return page(SCREENS.WITHDRAWAL_PAYPAL, props)
    case INTERCHECKS: {
      const {interchecksPaymentUIUrl, interchecksSuccessUIUrl} = request
      return page(SCREENS.INTERCHECKS_WITHDRAWALS, {
        ...props,
        interchecksPaymentUIUrl,
        interchecksSuccessUIUrl,
      })
    }
    case MONEYLINE: {
      const {smartToken} = request
      return page(SCREENS.WITHDRAW_MODAL_MONEYLINE, {
        ...props,
        smartToken,
        method: pressed,
      })
    }
  }
}
