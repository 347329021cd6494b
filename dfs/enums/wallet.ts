/*
 * Names the fixed strings for wallets, amounts, transactions and bonus funds. Each constant shares
 * its name with a type derived from it, so a single import serves as value and as type. `as const`
 * keeps every string a literal type; without it the values would widen to `string` and a misspelt
 * one would compile.
 */
import type {ValueOf} from './valueOf'

export const WalletType = {
  USD: 'USD',
  PAYSAFE: 'PAYSAFE',
  PAYPAL: 'PAYPAL',
} as const
export type WalletType = ValueOf<typeof WalletType>

/** The unit of an amount. */
export const TransactionWalletType = {
  cents: 'cents',
  points: 'points',
} as const
export type TransactionWalletType = ValueOf<typeof TransactionWalletType>

/**
 * Has `bonusFunds` besides the two units above, so a value of this type can't be passed where a
 * `TransactionWalletType` is expected without a check.
 */
export const TransactionValueMapType = {
  cents: 'cents',
  points: 'points',
  bonusFunds: 'bonusFunds',
} as const
export type TransactionValueMapType = ValueOf<typeof TransactionValueMapType>

export const BonusFundStatus = {
  available: 'available',
  used: 'used',
  expired: 'expired',
} as const
export type BonusFundStatus = ValueOf<typeof BonusFundStatus>

export const WalletTransactionTypes = {
  administrativeAdjustment: 'administrativeAdjustment',
  expiringBonusFunds: 'expiringBonusFunds',
  deposit: 'deposit',
  withdrawal: 'withdrawal',
  withdrawalRejected: 'withdrawalRejected',
  referral: 'referral',
  supplyEntryFee: 'supplyEntryFee',
  payWinnings: 'payWinnings',
  refundEntryFee: 'refundEntryFee',
  firstEntryLost: 'firstEntryLost',
} as const
export type WalletTransactionTypes = ValueOf<typeof WalletTransactionTypes>

export const TransactionStatuses = {
  pending: 'pending',
  completed: 'completed',
  failed: 'failed',
  invalid: 'invalid',
} as const
export type TransactionStatuses = ValueOf<typeof TransactionStatuses>

/**
 * Unlike the other sets, the values here are wordings for people, not identifiers.
 */
export const TransactionDescriptions = {
  DEPOSIT_PAYPAL: 'Paypal Deposit',
  DEPOSIT_CARD: 'Card Deposit',
} as const
export type TransactionDescriptions = ValueOf<typeof TransactionDescriptions>

export const Currency = {
  usd: 'USD',
} as const
export type Currency = ValueOf<typeof Currency>
