/*
 * Loads the player's memberships and what depends on them. `loadMyLeagues` goes step by step,
 * since each needs the one before: memberships give the group ids, the leagues are fetched and
 * checked in the store, and then their members are read. `myMemberships` offers the first step
 * alone, as a subject.
 */
import {configNow} from '@app/config/configNow'
import {res} from '@app/constants/res'
import type {GolfThunk} from '@app/store'
import {fetchGroupsForGroupIds} from '@app/store/thunks/leagues'
import {
  fetchAllUsersMemberships,
  fetchStandingGroupsMemberships,
} from '@app/store/thunks/memberships'
import {session} from '@platform/session'
import type {Membership} from '@services/shared/records'
import {load} from './load'

const {Active, Registration, SeasonCompleted} = res.Groups.Status

/** A finished league counts as long as it can go on for another season. */
const fetchMyMemberships =
  (userId: string): GolfThunk<Membership[]> =>
  async dispatch => {
    const canRepeat = configNow()?.defaults?.settings?.leagueRepeatAvailable
    const groupStatuses = [
      Active,
      Registration,
      ...(canRepeat ? [SeasonCompleted] : []),
    ]
    return dispatch(fetchAllUsersMemberships({userId, groupStatuses}))
  }

/**
 * Without a user id `load` makes no key, so nothing is read until the player is known.
 */
export const myMemberships = (userId = '') =>
  load('my memberships', [userId], () => fetchMyMemberships(userId))

/** The player's leagues and who is in them, as of now. Rejects while any is missing. */
export const loadMyLeagues = (): GolfThunk => async (dispatch, getState) => {
  const memberships = await dispatch(
    fetchMyMemberships(session.now()?.userId ?? ''),
  )
  const groupIds = memberships.map(({groupId}) => groupId)
  await dispatch(fetchGroupsForGroupIds({groupIds}))
  // Taken only after the fetch, since an earlier state would lack the leagues it has just stored.
  const {leagues} = getState()
  // With memberships in a and b but only a in the store, this throws. A player without memberships
  // passes, as `every` holds for an empty list.
  if (!groupIds.every(id => id in leagues)) {
    throw new Error('Some of the leagues did not come')
  }
  const graphQlUrl = configNow()?.defaults?.urls?.graphql
  await dispatch(fetchStandingGroupsMemberships({graphQlUrl, groupIds}))
}
