/*
 * Matchups are stored by id through `putAll`, and later changes to a player's picture or name are
 * written into the copies of that player which the matchups carry. The picture is found by user
 * id, the name by membership id.
 */
import {isDefined} from '@platform/values/isDefined'
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {Matchup} from '@services/shared/records'
import {changePicture, renameMember} from '../matchupMembers'
import {putAll} from '../records'

/** All that was loaded since the sign-in, of any league. */
export type GolfMatchupsState = Record<string, Matchup>

export const matchupsSlice = createSlice({
  name: 'matchups',
  initialState: {} as GolfMatchupsState,
  reducers: {
    setMatchups(
      state: GolfMatchupsState,
      {payload}: PayloadAction<{matchups?: Matchup[]}>,
    ) {
      putAll(state, payload.matchups)
    },
    updateAvatarURL(
      state: GolfMatchupsState,
      {
        payload: {userId, avatarURL},
      }: PayloadAction<{userId?: string; avatarURL?: string}>,
    ) {
      if (isDefined(userId) && isDefined(avatarURL)) {
        // `Object.values` on the draft hands out drafts of the matchups, so what the helper
        // changes in them ends up in the state. A copy made beforehand would lose the change.
        changePicture(Object.values(state), userId, avatarURL)
      }
    },
    updateDisplayName(
      state: GolfMatchupsState,
      {
        payload: {membershipId, displayName},
      }: PayloadAction<{membershipId?: string; displayName?: string}>,
    ) {
      if (isDefined(membershipId) && isDefined(displayName)) {
        renameMember(Object.values(state), membershipId, displayName)
      }
    },
  },
})

export const {setMatchups, updateAvatarURL, updateDisplayName} =
  matchupsSlice.actions
