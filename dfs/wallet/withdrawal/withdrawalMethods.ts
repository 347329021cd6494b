import {PaymentMethod, WithdrawalMethods} from '@dfs/enums/payments'
import type {Availability} from '../deposit/depositMethods'

const {ACH, VENMO} = PaymentMethod
const {INTERCHECKS, PAYPAL, MONEYLINE} = WithdrawalMethods
const METHODS = [INTERCHECKS, ACH, PAYPAL, VENMO] as const

/** The buttons of the withdraw screen. */
export type OfferedMethod = (typeof METHODS)[number]

export function railOf(
  availability: Availability | undefined,
  method: OfferedMethod,
) {
  return method === ACH || method === VENMO
    ? availability?.moneyline?.[method]
    : availability?.[method]
}

/** Bank and Venmo withdrawals both go through Moneyline. */
export const getWithdrawalMethod = (
  method: WithdrawalMethods,
): WithdrawalMethods =>
  method === ACH || method === VENMO ? MONEYLINE : method

/** The open ways to be paid out. Banks and Venmo pay only whom we know. */
export const withdrawalMethods = (
  availability: Availability | undefined,
  {isVerified}: {isVerified: boolean},
): OfferedMethod[] =>
  METHODS.filter(
    method =>
      railOf(availability, method)?.withdrawalEnabled &&
      (isVerified || (method !== ACH && method !== VENMO)),
  )
