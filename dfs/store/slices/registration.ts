import {restored} from '@platform/persistence'
import {createSlice, isAnyOf, type PayloadAction} from '@reduxjs/toolkit'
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

type Setting<Field extends keyof Registration> = PayloadAction<
  Pick<Registration, Field>
>

export const registrationSlice = createSlice({
  name: 'registration',
  initialState,
  reducers: {
    setEmail(state, {payload}: Setting<'email'>) {
      replaceFields(state, {email: payload.email})
    },
    setPassword(state, {payload}: Setting<'password'>) {
      replaceFields(state, {password: payload.password})
    },
    setUsername(state, {payload}: Setting<'username'>) {
      replaceFields(state, {username: payload.username})
    },
    setPhoneNumber(state, {payload}: Setting<'phoneNumber'>) {
      replaceFields(state, {phoneNumber: payload.phoneNumber})
    },
    setPhoneCode(state, {payload}: Setting<'phoneCode'>) {
      replaceFields(state, {phoneCode: payload.phoneCode})
    },
    setMarketingPhoneConsent(
      state,
      {payload}: Setting<'marketingPhoneConsent'>,
    ) {
      replaceFields(state, {
        marketingPhoneConsent: payload.marketingPhoneConsent,
      })
    },
    setMethod(state, {payload}: Setting<'method'>) {
      replaceFields(state, {method: payload.method})
    },
    setProviderToken(state, {payload}: Setting<'providerToken'>) {
      replaceFields(state, {providerToken: payload.providerToken})
    },
    setReferredBy(state, {payload}: Setting<'referredBy'>) {
      replaceFields(state, {referredBy: payload.referredBy})
    },
    setAttributionCampaign(state, {payload}: Setting<'campaign'>) {
      replaceFields(state, {campaign: payload.campaign})
    },
    setAttributionChannel(state, {payload}: Setting<'channel'>) {
      replaceFields(state, {channel: payload.channel})
    },
    setAttributionPartner(
      state,
      {payload}: PayloadAction<{partner?: string | null}>,
    ) {
      replaceFields(state, {attributionPartner: payload.partner})
    },
    resetRegistration: () => initialState,
  },
  extraReducers: builder => {
    // Half a form from before a restart is of no use to anybody.
    builder.addMatcher(
      isAnyOf(resetAllStateAction, restored),
      () => initialState,
    )
  },
})

export const {
  setEmail,
  setPassword,
  setUsername,
  setPhoneNumber,
  setPhoneCode,
  setMarketingPhoneConsent,
  setMethod,
  setProviderToken,
  setReferredBy,
  setAttributionCampaign,
  setAttributionChannel,
  setAttributionPartner,
  resetRegistration,
} = registrationSlice.actions
