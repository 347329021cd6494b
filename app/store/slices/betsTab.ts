/*
 * Holds what the bets tab shows: the matchups of the current contest and the members of each
 * group, with the selected matchup beside them. Members and matchups carry their own copies of
 * names and pictures, so a profile change has to be written into each copy here. A new current
 * contest, announced by the ui slice, empties the matchups.
 */
import {TypingUtil} from '@app/domain/typing'
import {createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {Matchup} from '@services/shared/records'
import keyBy from 'lodash/keyBy'
import {renameMember} from '../matchupMembers'
import {setCurrentContestId} from './ui'

export type BetsTabMember = {
  userId: string
  displayName?: string
  /** Players of a royale group have none. */
  membershipId?: string
  groupId: string
  avatarURL?: string
}

export type GolfBetsTabState = {
  selectedMatchup: string
  /** Of the current contest, by group id, then by matchup id. */
  matchups: Record<string, Record<string, Matchup>>
  /** By group id, then by user id. */
  users: Record<string, Record<string, BetsTabMember>>
}

const initialState: GolfBetsTabState = {
  selectedMatchup: '',
  matchups: {},
  users: {},
}

/**
 * Inside a reducer these members are drafts, so a change to one of them reaches the store although
 * the list itself is new.
 */
const everyMember = (state: GolfBetsTabState): BetsTabMember[] =>
  Object.values(state.users).flatMap(members => Object.values(members))

export const betsTabSlice = createSlice({
  name: 'betsTab',
  initialState,
  reducers: {
    /** All of a league in one contest; in a week without any, those of the last one go too. */
    setBetsTabMatchups(
      state,
      {payload}: PayloadAction<{groupId: string; matchups: Matchup[]}>,
    ) {
      state.matchups[payload.groupId] = keyBy(payload.matchups, '_id')
    },
    setSelectedMatchup(state, {payload}: PayloadAction<{_id: string}>) {
      state.selectedMatchup = payload._id
    },
    setMembershipUsersData(
      state,
      {payload}: PayloadAction<{users?: Record<string, BetsTabMember>}>,
    ) {
      for (const [userId, member] of Object.entries(payload.users ?? {})) {
        // The group comes from the member and the key from the payload, so one payload can fill
        // several groups. Members already there stay unless their user id comes again.
        state.users[member.groupId] ??= {}
        state.users[member.groupId]![userId] = member
      }
    },
    updateBetsTabMemberships(
      state,
      {
        payload: {userId, avatarURL},
      }: PayloadAction<{userId?: string; avatarURL?: string}>,
    ) {
      if (
        !TypingUtil.isStringWithLength(userId) ||
        !TypingUtil.isStringWithLength(avatarURL)
      ) {
        return
      }
      // A picture belongs to the user, so it is replaced in each group where that user is a
      // member.
      for (const members of Object.values(state.users)) {
        const member = members[userId]
        if (member) member.avatarURL = avatarURL
      }
    },
    updateUserDisplayName(
      state,
      {payload}: PayloadAction<{membershipId?: string; displayName?: string}>,
    ) {
      const {membershipId, displayName} = payload
      // A name belongs to one membership, so the search goes by membershipId; a royale player
      // without one is never matched.
      if (!membershipId || !displayName) return
      for (const member of everyMember(state)) {
        if (member.membershipId === membershipId) {
          member.displayName = displayName
        }
      }
      // The matchups repeat the name, and would show the old one if only the members were changed.
      for (const matchups of Object.values(state.matchups)) {
        renameMember(Object.values(matchups), membershipId, displayName)
      }
    },
  },
  extraReducers: builder =>
    builder.addCase(setCurrentContestId, state => {
      // Only the matchups depend on the contest; members and the selected matchup stay.
      state.matchups = {}
    }),
})

export const {
  setBetsTabMatchups,
  setSelectedMatchup,
  setMembershipUsersData,
  updateBetsTabMemberships,
  updateUserDisplayName,
} = betsTabSlice.actions
