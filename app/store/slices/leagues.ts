/*
 * Reducers here keep leagues in one map by id, which starts with an `initialized` flag among its
 * entries and loses it once an answer is stored. Bulk loads go through `overlay`, which merges a
 * record into the stored one, while `add` puts in a whole record and keeps the known invite. An
 * update tries `mergeInto` first and falls back to `add`. The remaining setters change a league
 * that is already there and leave an unknown id alone.
 */
import type {GroupsById} from '@app/domain/groups'
import {createAction, createSlice, type PayloadAction} from '@reduxjs/toolkit'
import type {
  ContestSchedule,
  Group,
  GroupInvite,
  RegistrationSettings,
} from '@services/shared/records'
import isEqual from 'fast-deep-equal'
import {mergeInto, storedIn} from '../records'

/** See `GroupsById` about the marker that it starts with. */
export type GolfLeaguesState = Record<string, Group>

/**
 * The cast is needed because `false` is no `Group`. Until the flag is removed, a walk over the map
 * meets it as if it were a league.
 */
const initialState = {initialized: false} as unknown as GolfLeaguesState

/** A league was renewed for the next season; its load names this action. */
const leagueRepeated = createAction<{newGroup?: Group}>(
  'leagues/repeatLeague/fulfilled',
)

/**
 * Deleting a key that is already gone does nothing, so reducers may call this after every load.
 */
function removeMarker(state: GolfLeaguesState): void {
  delete state.initialized
}

/**
 * The merge is shallow: a field in `group` replaces the stored one whole, and a field it lacks
 * stays. `{a, details: {x}}` overlaid with `{details: {y}}` becomes `{a, details: {y}}`.
 */
function overlay(
  state: GolfLeaguesState,
  id: string | undefined,
  group: Group | undefined,
): void {
  if (!id || !group) return
  const stored = storedIn(state)[id]
  const league = {...stored, ...group}
  // Assigning a fresh object would make Immer produce a new state even with equal content, and
  // selectors would see a change. Skipping it keeps the old reference.
  if (!isEqual(stored, league)) state[id] = league
}

function add(state: GolfLeaguesState, league: Group | undefined): void {
  if (!league?._id) return
  // A league's own record says nothing of its invite.
  const invite = state[league._id]?.invite
  // The invite is spread first, so one that comes with the league wins over the stored one. Apart
  // from the invite, fields that the new record lacks are lost, unlike in `overlay`.
  state[league._id] = invite ? {invite, ...league} : league
  removeMarker(state)
}

export const leaguesSlice = createSlice({
  name: 'leagues',
  initialState,
  reducers: {
    setLeagues(
      state: GolfLeaguesState,
      {payload}: PayloadAction<{leagues: GroupsById}>,
    ) {
      for (const [id, league] of Object.entries(payload.leagues)) {
        overlay(state, id, league)
      }
      removeMarker(state)
    },
    addLeague(
      state: GolfLeaguesState,
      {payload}: PayloadAction<{league?: Group}>,
    ) {
      add(state, payload.league)
    },
    updateLeague(
      state: GolfLeaguesState,
      {payload: {league}}: PayloadAction<{league?: Group}>,
    ) {
      // A falsy result from `mergeInto` means nothing was merged, and the league is then stored as
      // a new one.
      if (!mergeInto(state, league?._id, league)) add(state, league)
    },
    updateLeagueStatus(
      state: GolfLeaguesState,
      {
        payload: {leagueId, newStatus},
      }: PayloadAction<{leagueId?: string; newStatus?: string}>,
    ) {
      // A missing id looks up the empty key, under which `overlay` and `add` store nothing.
      const league = state[leagueId ?? '']
      if (league) league.status = newStatus as Group['status']
    },
    setLeagueRegistrationSettings(
      state: GolfLeaguesState,
      {
        payload: {id, registrationSettings},
      }: PayloadAction<{
        id: string
        registrationSettings: RegistrationSettings
      }>,
    ) {
      const league = state[id]
      if (!league) return
      // Settings absent from the payload keep their values; a league without any settings starts
      // from an empty spread.
      league.registrationSettings = {
        ...league.registrationSettings,
        ...registrationSettings,
      }
    },
    setLeagueDetails(
      state: GolfLeaguesState,
      {
        payload: {id, property, contests},
      }: PayloadAction<{
        id: string
        property: 'contestSchedule'
        contests: ContestSchedule
      }>,
    ) {
      const details = state[id]?.details
      // Without stored details there is nothing to attach the schedule to, so the flag stays as
      // well.
      if (!details) return
      details[property] = contests
      removeMarker(state)
    },
    setGroupsFromResponse(
      state: GolfLeaguesState,
      {payload}: PayloadAction<{groups: Group[]}>,
    ) {
      for (const group of payload.groups) overlay(state, group._id, group)
      removeMarker(state)
    },
    setLeagueInvites(
      state: GolfLeaguesState,
      {payload}: PayloadAction<{invites: GroupInvite[]}>,
    ) {
      for (const invite of payload.invites) {
        const league = state[invite.groupId]
        // An invite whose league isn't stored is dropped, so leagues have to be loaded before
        // their invites.
        if (league) league.invite = invite
      }
      removeMarker(state)
    },
    setLeagueGroupName(
      state: GolfLeaguesState,
      {payload: {id, field}}: PayloadAction<{id: string; field: string}>,
    ) {
      const league = state[id]
      if (!league) return
      league.groupName = field
      removeMarker(state)
    },
  },
  extraReducers: builder =>
    builder.addCase(leagueRepeated, (state, {payload: {newGroup}}) => {
      if (!newGroup?._id) return
      // The predecessors go first, so that `add` has the last word even if the new id were among
      // them.
      for (const id of newGroup.details?.previousGroupIds ?? []) {
        delete state[id]
      }
      add(state, newGroup)
    }),
})

export const {
  setLeagues,
  addLeague,
  updateLeague,
  updateLeagueStatus,
  setLeagueRegistrationSettings,
  setLeagueDetails,
  setGroupsFromResponse,
  setLeagueInvites,
  setLeagueGroupName,
} = leaguesSlice.actions
