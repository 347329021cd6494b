/*
 * Lists the kinds of wallet transaction. A withdrawal and its rejection have separate values, as
 * have an entry fee and its refund, so filter for both where both count.
 */
import type {ValueOf} from '../valueOf'

export const WalletTransactionTypes = {
  ADMINISTRATIVE_ADJUSTMENT: 'administrativeAdjustment',
  EXPIRING_BONUS_FUNDS: 'expiringBonusFunds',
  DEPOSIT: 'deposit',
  WITHDRAWAL: 'withdrawal',
  WITHDRAWAL_REJECTED: 'withdrawalRejected',
  REFERRAL: 'referral',
  SUPPLY_ENTRY_FEE: 'supplyEntryFee',
  PAY_WINNINGS: 'payWinnings',
  REFUND_ENTRY_FEE: 'refundEntryFee',
  FIRST_ENTRY_LOST: 'firstEntryLost',
} as const
export type WalletTransactionTypes = ValueOf<typeof WalletTransactionTypes>
