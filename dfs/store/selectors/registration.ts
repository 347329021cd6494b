/*
 * Reads the registration slice field by field, so that a component which needs one value need not
 * follow the others. There are no fallbacks: a field that hasn't been filled in comes out
 * undefined.
 */
import type {StoreState} from './state'

/**
 * The whole slice, whose reference changes with any of its fields; prefer a single field's
 * selector where one is enough.
 */
export const selectRegistration = (state: StoreState) => state.registration
export const selectRegistrationEmail = (state: StoreState) =>
  state.registration?.email
export const selectRegistrationPassword = (state: StoreState) =>
  state.registration?.password
export const selectRegistrationUsername = (state: StoreState) =>
  state.registration?.username
export const selectRegistrationMethod = (state: StoreState) =>
  state.registration?.method
export const selectAttributionCampaign = (state: StoreState) =>
  state.registration?.campaign
export const selectAttributionChannel = (state: StoreState) =>
  state.registration?.channel
export const selectRegistrationPhoneNumber = (state: StoreState) =>
  state.registration?.phoneNumber
export const selectRegistrationPhoneCode = (state: StoreState) =>
  state.registration?.phoneCode
export const selectRegistrationMarketingPhoneConsent = (state: StoreState) =>
  state.registration?.marketingPhoneConsent
