/*
 * Reads single values of the user, settings, sign-in, onboarding and invite slices. Each selector
 * hands out what is stored without building anything, so none needs a cache: a result changes only
 * when the store does.
 */
import type {GolfRootState} from '../rootReducer'

export const selectUser = (state: GolfRootState) => state.user
export const selectUserDetails = (state: GolfRootState) => state.user.details
/**
 * The details can be absent; the result is then undefined, as with the image of an absent profile
 * below.
 */
export const selectUserFtue = (state: GolfRootState) => state.user.details?.ftue
export const selectUserId = (state: GolfRootState) => state.user.userId
export const selectUserImage = (state: GolfRootState) =>
  state.user.profile?.image

export const selectSettings = (state: GolfRootState) => state.settings
export const selectClientSettings = (state: GolfRootState) =>
  state.settings.clientSettings

export const selectIsSignedIn = (state: GolfRootState) => state.ui.isSignedIn

/**
 * These two read the original fields, not the copies, so they give null once clearTokens has run.
 */
export const selectOldPeltoAccessToken = (state: GolfRootState) =>
  state.authentication.accessToken
export const selectOldPeltoRefreshToken = (state: GolfRootState) =>
  state.authentication.refreshToken

export const selectReferredBy = (state: GolfRootState) =>
  state.onboarding.referredBy
export const selectChannel = (state: GolfRootState) => state.onboarding.channel
export const selectCampaign = (state: GolfRootState) =>
  state.onboarding.campaign

export const selectInviteGroupName = (state: GolfRootState) =>
  state.invite.groupName
export const selectInviteId = (state: GolfRootState) => state.invite.inviteId
