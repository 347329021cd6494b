import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {WithdrawalMethods} from '@dfs/enums/payments'
import {toDecimal} from '@dfs/formats/decimals'
import type {
  WithdrawalRefunds,
  WithdrawalRequest,
} from '@dfs/services/PaymentService'
import type {ComponentLayout} from '@platform/navigation'
import type Decimal from 'decimal.js'
import {refundedIn} from './refundRows'

const {ACH, FULLY_REFUNDED, INTERCHECKS, MONEYLINE, PAYPAL, VENMO} =
  WithdrawalMethods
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
    refunds?: WithdrawalRefunds
  }

function amountsOf(request: WithdrawalRequest): Amounts {
  const totalAmount = toDecimal(request.totalAmount)
  const refunded = refundedIn(request.refunds ?? {})
  return {
    withdrawalRequestId: request._id,
    totalAmount,
    withdrawalAmount: toDecimal(
      request.withdrawalAmount ?? totalAmount.abs().minus(refunded),
    ),
  }
}

const page = (screen: ComponentLayout) => ({...screen, id: screen.name})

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
  return page({name: SCREENS.WITHDRAWAL_REFUNDS, passProps: props})
}

/**
 * The page that the server's choice of method calls for; nothing for an unknown one, or
 * without what that page needs.
 */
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
      return page({name: SCREENS.WITHDRAWAL_PAYPAL, passProps: props})
    case INTERCHECKS: {
      const {interchecksPaymentUIUrl, interchecksSuccessUIUrl} = request
      if (!interchecksPaymentUIUrl) return
      return page({
        name: SCREENS.INTERCHECKS_WITHDRAWALS,
        passProps: {...props, interchecksPaymentUIUrl, interchecksSuccessUIUrl},
      })
    }
    case MONEYLINE: {
      const {smartToken} = request
      if (!smartToken || (pressed !== ACH && pressed !== VENMO)) return
      return page({
        name: SCREENS.WITHDRAW_MODAL_MONEYLINE,
        passProps: {...props, smartToken, method: pressed},
      })
    }
  }
}
