import {WithdrawalMethods} from '@dfs/enums/payments'

/** Bank and Venmo withdrawals both go through Moneyline. */
export function getWithdrawalMethod(
  method: WithdrawalMethods,
): WithdrawalMethods {
  const {ACH, VENMO, MONEYLINE} = WithdrawalMethods
  return method === ACH || method === VENMO ? MONEYLINE : method
}
