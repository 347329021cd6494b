/*
 * Holds two lists of sponsor placements, which one answer can fill together or separately.
 */
import type {SponsorPlacement} from '@app/domain/sponsors'
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'

export type GolfRewardState = {
  /** The carousel on top. */
  header: SponsorPlacement[]
  list: SponsorPlacement[]
}

export type RewardsAnswer = Partial<GolfRewardState>

const initialState: GolfRewardState = {header: [], list: []}

export const rewardSlice = createSlice({
  name: 'rewardSlice',
  initialState,
  reducers: {
    setPlacements(
      state,
      {payload: {header, list}}: PayloadAction<RewardsAnswer>,
    ) {
      // Only an array counts as news: a missing or malformed list leaves the earlier one in place,
      // while an empty array clears it.
      if (Array.isArray(header)) state.header = header
      if (Array.isArray(list)) state.list = list
    },
    reset: () => initialState,
  },
})

export const {setPlacements, reset: resetReward} = rewardSlice.actions
