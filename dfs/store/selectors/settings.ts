/*
 * Reads what the settings slice remembers: links, flags and the times at which the player was
 * asked something. Most values are returned as saved, so a flag that was never set is undefined
 * rather than false. Those that pass through dateOf give false when there is no date.
 */
import {dateOf, type StoreState} from './state'

export const selectReferralLink = (state: StoreState) =>
  state.settings?.referralLink
export const selectHasSavedLocation = (state: StoreState) =>
  state.settings?.savedXpointLocation
export const selectLastEnvironment = (state: StoreState) =>
  state.settings?.lastEnvironment
/**
 * The saved value itself, not passed through dateOf as the app review's is.
 */
export const selectLastAskedNotifications = (state: StoreState) =>
  state.settings?.askedNotifications
export const selectLastAskedToDeposit = (state: StoreState) =>
  state.settings?.askedDeposit
export const selectShowAdminFeatures = (state: StoreState) =>
  state.settings?.showAdminFeatures
export const selectHasDeposited = (state: StoreState) =>
  state.settings?.hasDeposited
export const selectShownWelcomeModal = (state: StoreState) =>
  state.settings?.shownWelcomeModal
export const selectShownWheelsFTUE = (state: StoreState) =>
  state.settings?.shownWheelsFtue
export const selectShownSquadFTUE = (state: StoreState) =>
  state.settings?.shownSquadFtue
export const selectShownMultiLineFtue = (state: StoreState) =>
  state.settings?.shownMultiLineFtue

/**
 * Serves both as a condition and as a time: what dateOf makes of the saved value, or false when
 * that is null or undefined.
 */
export const selectAskedForAppReview = (state: StoreState) =>
  dateOf(state.settings?.askedAppReview) ?? false

/** When the signed-in player last had an entry accepted. */
export const selectHasPlayed = (state: StoreState) =>
  dateOf(state.settings?.hasPlayed) ?? false

/** Whether anybody has played on this device. */
export const selectHasDevicePlayed = (state: StoreState) =>
  !!(state.settings?.hasPlayed || state.settings?.hasPlayedPersisted)
