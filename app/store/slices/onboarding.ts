/*
 * Three facts about a referral are held here, each null until its own action sets it. Every setter
 * returns a new object with its payload spread over the old state, so the other two facts survive.
 */
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {ReferralAttribution} from '@services/shared/records'

/** What brought a new player here. */
export type GolfOnboardingState = Required<ReferralAttribution>

const initialState: GolfOnboardingState = {
  referredBy: null,
  campaign: null,
  channel: null,
}

/**
 * Narrows a payload to the one named field, since the spread would copy whatever else it carried.
 */
type Overlay<Name extends keyof GolfOnboardingState> = PayloadAction<
  Pick<GolfOnboardingState, Name>
>

export const onboardingSlice = createSlice({
  name: 'onboarding',
  initialState,
  reducers: {
    setReferredBy: (state, {payload}: Overlay<'referredBy'>) => ({
      ...state,
      ...payload,
    }),
    setBranchCampaign: (state, {payload}: Overlay<'campaign'>) => ({
      ...state,
      ...payload,
    }),
    setBranchChannel: (state, {payload}: Overlay<'channel'>) => ({
      ...state,
      ...payload,
    }),
    reset: () => initialState,
  },
})

export const {
  setReferredBy,
  setBranchCampaign,
  setBranchChannel,
  reset: resetOnboarding,
} = onboardingSlice.actions
