import type {OpenedAccount} from '@platform/account/openAccount'
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import {resetAllStateAction} from '../resetAllState'
import {replaceFields} from './fields'

/** The sign-up or log-in form that the player is filling in. */
export type Registration = {
  email?: string
  password?: string
  username?: string
  phoneNumber?: string
  phoneCode?: string
  marketingPhoneConsent?: boolean
  method?: string
  referredBy?: string | null
  campaign?: string | null
  channel?: string | null
  /** Who told campaign and channel. */
  attributionPartner?: string | null
  /** Kept from a social log-in for the sign-up that follows it. */
  providerToken?: string | null
  /** By this form, whose sign-up hasn't come to its end. */
  openedAccount?: OpenedAccount
}

const initialState: Registration = {
  email: '',
  password: '',
  username: '',
  phoneNumber: '',
  phoneCode: '',
  marketingPhoneConsent: true,
  method: 'phone',
  referredBy: null,
  campaign: null,
  channel: null,
  attributionPartner: null,
  providerToken: null,
}

/** Keeps the payload's field of this name. */
const takes =
  <Field extends keyof Registration>(field: Field) =>
  (state: Registration, {payload}: PayloadAction<Pick<Registration, Field>>) =>
    replaceFields(state, {[field]: payload[field]})

/**
 * Payloads use the name of the state's field, not of the action: `setAttributionCampaign` expects
 * `{campaign}` and `setAttributionChannel` expects `{channel}`.
 */
export const registrationSlice = createSlice({
  name: 'registration',
  initialState,
  reducers: {
    setEmail: takes('email'),
    setPassword: takes('password'),
    setUsername: takes('username'),
    setPhoneNumber: takes('phoneNumber'),
    setPhoneCode: takes('phoneCode'),
    setMarketingPhoneConsent: takes('marketingPhoneConsent'),
    setMethod: takes('method'),
    setProviderToken: takes('providerToken'),
    setOpenedAccount: takes('openedAccount'),
    setReferredBy: takes('referredBy'),
    setAttributionCampaign: takes('campaign'),
    setAttributionChannel: takes('channel'),
    // Written out because the payload says `partner` and the state `attributionPartner`; `takes`
    // needs one name for both.
    setAttributionPartner(
      state,
      {payload}: PayloadAction<{partner?: string | null}>,
    ) {
      replaceFields(state, {attributionPartner: payload.partner})
    },
    // Returning the object replaces the whole state, so `openedAccount`, which has no initial
    // value, is absent afterwards, and the password is empty again.
    resetRegistration: () => initialState,
  },
  extraReducers: builder => {
    builder.addCase(resetAllStateAction, () => initialState)
  },
})

/**
 * The user slice exports a `setEmail` too. That one changes the stored profile, this one the form,
 * so mind which of them is imported.
 */
export const {
  setEmail,
  setPassword,
  setUsername,
  setPhoneNumber,
  setPhoneCode,
  setMarketingPhoneConsent,
  setMethod,
  setProviderToken,
  setOpenedAccount,
  setReferredBy,
  setAttributionCampaign,
  setAttributionChannel,
  setAttributionPartner,
  resetRegistration,
} = registrationSlice.actions
