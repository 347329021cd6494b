/*
 * Keeps league memberships by their own id, not by user or league. Lists and updates go through
 * the shared record helpers; names are changed by membership and pictures by user. The selectors
 * group these records by league.
 */
import {isDefined} from '@platform/values/isDefined'
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {Membership} from '@services/shared/records'
import {mergeInto, putAll, storedIn} from '../records'

export type GolfLeagueMembershipsState = Record<string, Membership>

export const leagueMembershipsSlice = createSlice({
  name: 'leagueMemberships',
  initialState: {} as GolfLeagueMembershipsState,
  reducers: {
    setLeagueMemberships(
      state: GolfLeagueMembershipsState,
      {payload}: PayloadAction<{leagueMemberships?: Membership[]}>,
    ) {
      // The stored pictures have to be looked up before putAll runs. The old avatarURL stands
      // before the spread, so it fills in only where the new membership has no such field; a
      // picture that arrives wins.
      const known = storedIn(state)
      // Not every answer about members brings their pictures.
      const memberships = payload.leagueMemberships?.map(
        (membership): Membership => ({
          avatarURL: known[membership._id]?.avatarURL,
          ...membership,
        }),
      )
      putAll(state, memberships)
    },
    updateLeagueMembership(
      state: GolfLeagueMembershipsState,
      {payload: {membership}}: PayloadAction<{membership?: Membership}>,
    ) {
      mergeInto(state, membership?._id, membership)
    },
    deleteLeagueMembership(
      state: GolfLeagueMembershipsState,
      {payload}: PayloadAction<{memberId?: string}>,
    ) {
      // Deleting an id that isn't stored does nothing.
      delete state[payload.memberId ?? '']
    },
    setLeagueDisplayName(
      state: GolfLeagueMembershipsState,
      {payload: {id, field}}: PayloadAction<{id?: string; field: string}>,
    ) {
      const membership = state[id ?? '']
      // Only this membership is renamed; the same user keeps other names in other leagues.
      if (membership) membership.displayName = field
    },
    updateMembershipAvatarURL(
      state: GolfLeagueMembershipsState,
      {
        payload: {userId, avatarURL},
      }: PayloadAction<{userId?: string; avatarURL?: string}>,
    ) {
      if (!isDefined(userId) || !isDefined(avatarURL)) return
      // A user can have a membership in several leagues, so the loop goes on after the first
      // match.
      for (const membership of Object.values(state)) {
        if (membership.userId === userId) membership.avatarURL = avatarURL
      }
    },
  },
})

export const {
  setLeagueMemberships,
  updateLeagueMembership,
  deleteLeagueMembership,
  setLeagueDisplayName,
  updateMembershipAvatarURL,
} = leagueMembershipsSlice.actions
