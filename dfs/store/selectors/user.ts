/*
 * Reads the player's profile, verification, balances and push token out of the `user` slice, whose
 * parts may be absent. The verification selectors share one lookup of the event record. Balances
 * pass through a memoized conversion, so an unchanged wallet object yields the same result object.
 */
import {productId} from '@dfs/enums/productId'
import {weakMapMemoize} from '@reduxjs/toolkit'
import Decimal from 'decimal.js'
import type {WalletBalance} from '../records'
import {dateOf, type StoreState} from './state'

export const selectUserProfile = (state: StoreState) => state.user?.profile
export const selectUserDetails = (state: StoreState) => state.user?.details
export const selectUserRoles = (state: StoreState) => state.user?.roles
export const selectUserUsername = (state: StoreState) =>
  state.user?.profile?.username
export const selectUserProfileImage = (state: StoreState) =>
  state.user?.profile?.image
export const selectUserEmail = (state: StoreState) =>
  state.user?.profile?.email?.address
export const selectUserPhone = (state: StoreState) =>
  state.user?.profile?.phone?.number
export const selectUserPushNotificationsConsent = (state: StoreState) =>
  state.user?.profile?.consent?.marketingPush

const verificationOf = (state: StoreState) =>
  state.user?.events?.identityVerification

export const selectIsVerified = (state: StoreState) =>
  !!verificationOf(state)?.verified

export const selectIdentityVerificationStatus = (state: StoreState) =>
  verificationOf(state)?.verified || false

/** The back-end sends null to a player without any attempt left. */
export function selectIsOutOfVerificationAttempts(state: StoreState): boolean {
  const left = verificationOf(state)?.attemptsRemaining
  // Null counts as 0 and so as out of attempts, while undefined, as when there is no verification
  // record, gives false: null and 0 give true, 2 gives false.
  return left !== undefined && (left ?? 0) <= 0
}

export function selectHasUserAttemptedToVerify(state: StoreState): boolean {
  const {verified, attemptsRemaining, hasAttemptedToVerify} =
    verificationOf(state) ?? {}
  // A count of 0 is falsy, so with `attemptsRemaining: 0` one of the other two fields has to tell.
  return !!(verified || attemptsRemaining || hasAttemptedToVerify)
}

export const selectUserSignupTimestamp = (state: StoreState) =>
  dateOf(state.user?.events?.signUp?.timestamp) ?? null

/**
 * Memoized by the identity of the wallet object. Decimals are new objects, so without this an
 * unchanged wallet would look changed at every call.
 */
const inDecimals = weakMapMemoize((wallet: Partial<WalletBalance>) => ({
  currentBalance: new Decimal(wallet.currentBalance ?? 0),
  bonusBalance: new Decimal(wallet.bonusBalance ?? 0),
  withdrawableBalance: new Decimal(wallet.withdrawableBalance ?? 0),
}))

/** Cents. */
export function selectUserBalance(state: StoreState) {
  const wallet = state.user?.wallet
  // An empty wallet gives null like a missing one, which keeps unknown balances apart from
  // balances of zero.
  return wallet && Object.keys(wallet).length > 0 ? inDecimals(wallet) : null
}

export function selectUserFCMToken(
  state: StoreState,
): string | null | undefined {
  const tokens = state.user?.communication?.fcmTokens?.[productId]
  // A missing list gives null, an empty one undefined.
  return tokens ? tokens[0] : null
}
