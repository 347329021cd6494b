/*
 * Collects the constants for deposits, withdrawals, cards and the hosted payment pages. Similar
 * tables spell their values differently, so a value of one cannot replace a value of another
 * unless the strings agree. The error tables hold text keys, not messages.
 */
import type {ValueOf} from './valueOf'

/**
 * Keys are lower case but values are upper case, so compare with
 * PaymentTransactionStatuses.pending and not with the string 'pending'.
 */
export const PaymentTransactionStatuses = {
  pending: 'PENDING',
  completed: 'COMPLETED',
  failed: 'FAILED',
  denied: 'DENIED',
} as const
export type PaymentTransactionStatuses = ValueOf<
  typeof PaymentTransactionStatuses
>

export const PaymentTransactionTypes = {
  deposit: 'deposit',
  depositRefund: 'depositRefund',
  withdrawal: 'withdrawal',
  withdrawalRejected: 'withdrawalRejected',
  referral: 'referral',
} as const
export type PaymentTransactionTypes = ValueOf<typeof PaymentTransactionTypes>

/**
 * Has two values for cards where PaymentMethodType has one, 'credit_card'. PayPal differs too:
 * 'payPal' here, 'paypal' there and in DepositMethod.
 */
export const PaymentMethod = {
  NEW_CARD: 'newCard',
  EXISTING_CARD: 'walletCard',
  PAYPAL: 'payPal',
  ACH: 'ach',
  VENMO: 'venmo',
  MONEYLINE: 'moneyline',
} as const
export type PaymentMethod = ValueOf<typeof PaymentMethod>

export const PaymentMethodType = {
  CREDIT_CARD: 'credit_card',
  PAYPAL: 'paypal',
  ACH: 'ach',
  VENMO: 'venmo',
} as const
export type PaymentMethodType = ValueOf<typeof PaymentMethodType>

export const DepositMethod = {
  PAYSAFE: 'paysafe',
  PAYPAL: 'paypal',
  MONEYLINE: 'moneyline',
} as const
export type DepositMethod = ValueOf<typeof DepositMethod>

/**
 * The card processor’s brand codes: American Express, Discover, JCB, Mastercard,
 * Maestro, Solo, Visa Debit, Visa Electron and Visa.
 */
export const PaymentCardTypes = {
  AM: 'AM',
  DI: 'DI',
  JC: 'JC',
  MC: 'MC',
  MD: 'MD',
  SO: 'SO',
  VD: 'VD',
  VE: 'VE',
  VI: 'VI',
} as const
export type PaymentCardTypes = ValueOf<typeof PaymentCardTypes>

export const PaymentCardCategories = {
  CREDIT: 'credit',
  DEBIT: 'debit',
  PREPAID: 'prepaid',
  UNKNOWN: 'unknown',
} as const
export type PaymentCardCategories = ValueOf<typeof PaymentCardCategories>

/**
 * The schema re-exports this very object and PaymentCardTypes, so an edit here changes both sides
 * and the test cannot notice it.
 */
export const PaySafeEnv = {
  TEST: 'TEST',
  LIVE: 'LIVE',
} as const
export type PaySafeEnv = ValueOf<typeof PaySafeEnv>

/** What the hosted card form tells the app. */
export const PaySafeFormResponses = {
  VIEW_HEIGHT: 'webViewHeight',
  INPUTS_VALID: 'inputsValid',
  INPUTS_INVALID: 'inputsInvalid',
  CARD_TOKEN_SUCCESS: 'tokenSuccess',
  CARD_TOKEN_FAILURE: 'tokenFailure',
  INPUT_FORM_CREATION_ERROR: 'inputsSetupFailure',
  SHOW_CVV_INFO: 'showCVVInfo',
  INPUT_FOCUS: 'inputFocus',
  UNSUPPORTED_CARD_TYPE: 'unsupportedCardType',
} as const
/**
 * Three of these keys recur in PaySafeErrors, but the values do not: 'tokenFailure' has to be
 * matched to CARD_TOKEN_FAILURE before its text key can be looked up.
 */
export type PaySafeFormResponses = ValueOf<typeof PaySafeFormResponses>

/** The text keys for a failure of the hosted card form. */
export const PaySafeErrors = {
  INPUTS_INVALID: 'localErrors.paysafeGenericError',
  INPUT_FORM_CREATION_ERROR: 'localErrors.paySafeLoadFailure',
  CARD_TOKEN_FAILURE: 'localErrors.paysafeCardTokenFailure',
  CLIENT_TOKEN_FAILURE: 'localErrors.paysafeClientTokenFailure',
} as const
/**
 * CLIENT_TOKEN_FAILURE has no key of that name in PaySafeFormResponses, so no message of the form
 * maps to it by name.
 */
export type PaySafeErrors = ValueOf<typeof PaySafeErrors>

/** The text keys for a failure of the PayPal page. */
export const PayPalErrors = {
  PAGE_LOAD_FAILURE: 'localErrors.paypalApproveLoadFailure',
  ERROR_REDIRECT: 'localErrors.paypalApproveLoadFailure',
  CREATE_ORDER_ERROR: 'localErrors.paypalApproveLoadFailure',
} as const
/**
 * The three members share one string, so the cause of a failure cannot be read back from the
 * value.
 */
export type PayPalErrors = ValueOf<typeof PayPalErrors>

/** What the Moneyline payments page tells the app. */
export const MoneylineStatus = {
  ERROR: 'error',
  COMPLETE: 'complete',
  EXIT: 'exit',
} as const
export type MoneylineStatus = ValueOf<typeof MoneylineStatus>

export const WithdrawalMethods = {
  PAYPAL: 'paypal',
  INTERCHECKS: 'interchecks',
  FULLY_REFUNDED: 'fullyRefunded',
  ACH: 'ach',
  VENMO: 'venmo',
  MONEYLINE: 'moneyline',
} as const
export type WithdrawalMethods = ValueOf<typeof WithdrawalMethods>

/**
 * 'PENDING' and 'COMPLETED' also occur in PaymentTransactionStatuses; the other four values do
 * not. 'CANCELLED' has two Ls, unlike the 'canceled' of entries and questions.
 */
export const WithdrawalStatus = {
  PRE_AUTH: 'PRE_AUTH',
  PENDING: 'PENDING',
  REJECTED: 'REJECTED',
  APPROVED: 'APPROVED',
  CANCELLED: 'CANCELLED',
  COMPLETED: 'COMPLETED',
} as const
export type WithdrawalStatus = ValueOf<typeof WithdrawalStatus>

export const PaymentServiceStatus = {
  READY: 'READY',
  NOT_READY: 'NOT_READY',
} as const
export type PaymentServiceStatus = ValueOf<typeof PaymentServiceStatus>
