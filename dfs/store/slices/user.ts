/*
 * Holds what the app knows of the signed-in player: profile, events, roles, wallet and message
 * tokens. Null means that nothing has been set since the start or the last reset. setUser hands
 * over the account's fields together, while the smaller setters change one detail each and first
 * create the records on the way to it. They need no earlier setUser for that reason. The wallet
 * has its own action and isn't part of setUser.
 */
import {productId} from '@dfs/enums/productId'
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {
  FantasyUser,
  IdentityVerification,
  UserEvents,
  UserProfile,
  WalletBalance,
} from '../records'
import {resetAllStateAction} from '../resetAllState'
import {replaceFields} from './fields'

type UserState = {
  userId?: string | null
  profile: UserProfile | null
  details: Record<string, unknown> | null
  wallet: Partial<WalletBalance> | null
  events: UserEvents | null
  roles: string[] | null
  communication: FantasyUser['communication'] | null
}

const initialState: UserState = {
  userId: null,
  profile: null,
  details: null,
  wallet: null,
  events: null,
  roles: null,
  communication: null,
}

const BALANCES = [
  'currentBalance',
  'bonusBalance',
  'withdrawableBalance',
] as const

/**
 * Creates the profile in the draft when it is null, then returns it from the state, so that what a
 * caller changes on it is kept.
 */
function profileOf(state: UserState): UserProfile {
  state.profile ??= {}
  return state.profile
}

function verificationOf(state: UserState): IdentityVerification {
  state.events ??= {}
  state.events.identityVerification ??= {}
  return state.events.identityVerification
}

export const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    setUser(state, {payload}: PayloadAction<FantasyUser | undefined>) {
      // Without a user the records below become empty ones, not null.
      const user = payload ?? {}
      replaceFields(state, {
        userId: user._id,
        profile: user.profile ?? {},
        details: user.details ?? {},
        events: user.events ?? {},
        roles: user.roles ?? [],
        communication: user.communication ?? {},
      })
    },
    setUsername(state, {payload}: PayloadAction<{username?: string}>) {
      replaceFields(profileOf(state), {username: payload.username})
    },
    setProfileImage(state, {payload}: PayloadAction<{path?: string}>) {
      const profile = profileOf(state)
      profile.image ??= {}
      // The back-end's pictures carry this flag as a text.
      replaceFields(profile.image, {path: payload.path, visible: 'true'})
    },
    setEmail(
      state,
      {payload}: PayloadAction<{email?: string; verified?: boolean}>,
    ) {
      const {email, verified = false} = payload
      // Replaced whole, so a new address counts as unverified unless the payload says otherwise.
      // Without an email the address key is left out and not stored as undefined.
      profileOf(state).email = {
        ...(email !== undefined && {address: email}),
        verified,
      }
    },
    setPhone(
      state,
      {payload}: PayloadAction<{phone?: string; verified?: boolean}>,
    ) {
      const {phone, verified = false} = payload
      profileOf(state).phone = {
        ...(phone !== undefined && {number: phone}),
        verified,
      }
    },
    setVerificationStatus(
      state,
      {payload}: PayloadAction<{verificationStatus?: boolean}>,
    ) {
      replaceFields(verificationOf(state), {
        verified: payload.verificationStatus,
      })
    },
    setHasAttemptedToVerify(state) {
      verificationOf(state).hasAttemptedToVerify = true
    },
    setIsOutOfVerificationAttempts(state) {
      verificationOf(state).attemptsRemaining = 0
    },
    setUserBalance(
      state,
      {payload}: PayloadAction<{[Balance in keyof WalletBalance]?: number}>,
    ) {
      // A missing or empty wallet starts from zeros, so that the loop below always has a number to
      // fall back on.
      if (!state.wallet || Object.keys(state.wallet).length === 0) {
        state.wallet = {
          currentBalance: 0,
          bonusBalance: 0,
          withdrawableBalance: 0,
        }
      }
      for (const balance of BALANCES) {
        // A balance that isn't sent keeps its value, and a 0 that is sent counts. On a null wallet
        // {currentBalance: 500} gives 500, 0 and 0.
        state.wallet[balance] = payload[balance] ?? state.wallet[balance]
      }
    },
    /** The server has it for this product now. */
    setUserFCMToken(state, {payload}: PayloadAction<{token: string}>) {
      state.communication ??= {}
      state.communication.fcmTokens ??= {}
      // The list for this product is replaced by the one new token; lists of other products stay.
      state.communication.fcmTokens[productId] = [payload.token]
    },
  },
  extraReducers: builder => {
    builder.addCase(resetAllStateAction, () => initialState)
  },
})

export const {
  setUser,
  setUsername,
  setProfileImage,
  setEmail,
  setPhone,
  setVerificationStatus,
  setHasAttemptedToVerify,
  setIsOutOfVerificationAttempts,
  setUserBalance,
  setUserFCMToken,
} = userSlice.actions
