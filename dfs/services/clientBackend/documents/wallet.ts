/*
 * Describes what the wallet, deposit and limits screens read from the backend: the answer types
 * first, then five queries that ask for them. The queries overlap on purpose of their fields:
 * deposit restrictions appear in three of them and saved cards in two, so a change to either
 * selection has to be made in each. Types and query texts are joined by hand alone.
 */
import type {PaymentCardTypes, PaySafeEnv} from '@dfs/enums/payments'
import type {WalletBalance} from '@dfs/store/records'
import {cards} from './fragments'

/** Amounts here are whole cents. */
export type WalletTransaction = {
  _id: string
  amount: number
  date: string
  description: string
}

export type TransactionHistoryData = {
  transactionHistory: {
    /**
     * Paging state: while `hasMoreResults` is true, a further `page` can be asked for.
     */
    _metaData: {hasMoreResults: boolean; page: number; count: number}
    transactions: WalletTransaction[]
  }
}

export type WalletCard = {
  _id: string
  lastDigits: string
  holderName?: string
  cardType: PaymentCardTypes
  cardExpiry: {month: number; year: number}
}

type MethodDisplay = {depositPriority: number; isFeatured: boolean}

export type DepositConfig = {
  defaultDepositAmounts: number[]
  depositLimit: {min?: number; max?: number}
  userWalletCardsLimit: number
  depositMethodDisplay: {
    /**
     * A method may be missing, so readers must check before they use its priority. The deposit
     * query names the same four methods, and a new one needs an entry in both places.
     */
    [Method in 'paysafe' | 'paypal' | 'interchecks' | 'venmo']?: MethodDisplay
  }
}

type PaysafeConfig = {
  paysafeToken: string
  paysafeEnv: PaySafeEnv
  acceptedCards: PaymentCardTypes[]
  /** Brands whose saved cards need their code typed again. */
  additionalCVVInputRequired?: PaymentCardTypes[]
}

/**
 * Both fields are asked for by the wallet query; `DepositData` takes them over as optional ones.
 */
export type WalletAndRestrictionsData = {
  userDepositRestrictions?: {limit?: number}
  walletCards: WalletCard[]
}

/** Each part may be missing. */
export type DepositData = Partial<WalletAndRestrictionsData> & {
  depositConfig?: Partial<DepositConfig>
  paysafeConfig?: Partial<PaysafeConfig>
}

export type BalanceData = {balance: WalletBalance}

/** Nothing stands where the player chose no limit. */
export type GamingLimitsData = {
  userDepositRestrictions?: {limit?: number}
  userContestRestrictions?: {
    entryFeeLimit?: number
    weeklyEntriesLimit?: number
  }
}

/**
 * `$page` and `$count` may be left out, in which case the server decides on them.
 */
export const transactionHistory = {
  operationName: 'UserTransactionHistory',
  query: `
    query UserTransactionHistory($userId: ID!, $page: Int, $count: Int) {
      transactionHistory(userId: $userId, page: $page, count: $count) {
        _metaData { hasMoreResults page count }
        transactions { _id amount date description }
      }
    }
  `,
}

/**
 * Gathers in one request what a deposit needs. `$userId` goes to the deposit restrictions alone;
 * the two configurations and the cards take no argument.
 */
export const depositFunds = {
  operationName: 'DepositFundsQuery',
  query: `
    query DepositFundsQuery($userId: ID!) {
      depositConfig {
        defaultDepositAmounts
        depositLimit { min max }
        userWalletCardsLimit
        depositMethodDisplay {
          paysafe { depositPriority isFeatured }
          paypal { depositPriority isFeatured }
          interchecks { depositPriority isFeatured }
          venmo { depositPriority isFeatured }
        }
      }
      paysafeConfig {
        paysafeToken paysafeEnv acceptedCards additionalCVVInputRequired
      }
      userDepositRestrictions(userId: $userId) { limit }
      walletCards ${cards}
    }
  `,
}

/**
 * The same restrictions and cards as in the deposit query, without the configurations, for a
 * reader that needs just these.
 */
export const userWallet = {
  operationName: 'UserWalletQuery',
  query: `
    query UserWalletQuery($userId: ID!) {
      userDepositRestrictions(userId: $userId) { limit }
      walletCards ${cards}
    }
  `,
}

export const userBalance = {
  operationName: 'UserBalance',
  query: `
    query UserBalance($userId: ID!) {
      balance(userId: $userId) {
        currentBalance bonusBalance withdrawableBalance
      }
    }
  `,
}

/**
 * Reads the deposit limit and the contest limits together, as `GamingLimitsData` holds them.
 */
export const responsibleGaming = {
  operationName: 'ResponsibleGaming',
  query: `
    query ResponsibleGaming($userId: ID!) {
      userDepositRestrictions(userId: $userId) { limit }
      userContestRestrictions(userId: $userId) {
        entryFeeLimit weeklyEntriesLimit
      }
    }
  `,
}
