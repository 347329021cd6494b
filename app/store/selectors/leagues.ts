import {res} from '@app/constants/res'
import {groupsOf, isClosed} from '@app/domain/groups'
import {createSelector} from '@reduxjs/toolkit'
import type {Group} from '@services/shared/records'
import omitBy from 'lodash/omitBy'
import type {GolfRootState} from '../rootReducer'
import {subjects} from '../subjects'
import {selectCurrentContest} from './contests'
import {NO_FIELDS, type Selector} from './state'
import {selectUserId} from './user'

const {SubContest} = res.Groups.Type

/** Walk them with `groupsOf`: until leagues arrive, a marker is among them. */
export const selectLeagues = (state: GolfRootState) => state.leagues

export const selectLeagueIds = createSelector([selectLeagues], leagues =>
  Object.keys(leagues),
)

export const selectLeaguesWithActiveStatus = createSelector(
  [selectLeagues],
  leagues =>
    groupsOf(leagues).filter(({status}) => status === res.Groups.Status.Active),
)

/** Finished leagues that go on as another one. */
export const selectRenewedLeagueIds = createSelector(
  [selectLeagues],
  leagues =>
    new Set(
      groupsOf(leagues).flatMap(({details}) => details?.previousGroupIds ?? []),
    ),
)

/** The player's leagues; a renewed one only while they look at its results. */
export const selectNonPeltoRoyaleLeagues = createSelector(
  [selectLeagues, selectRenewedLeagueIds, state => state.ui.currentLeagueId],
  (leagues, renewedIds, currentId) =>
    omitBy(
      leagues,
      ({_id, type}) =>
        type === SubContest || (renewedIds.has(_id) && _id !== currentId),
    ),
)

export const selectLeague =
  (groupId: string): Selector<Group | undefined> =>
  state =>
    state.leagues[groupId]

export const selectLeagueJoinable =
  (groupId: string): Selector<boolean | undefined> =>
  state =>
    state.leagues[groupId]?.registrationSettings?.joinable

export const selectCurrentLeagueId = (state: GolfRootState) =>
  state.ui.currentLeagueId

/** Without fields when there is none. */
export const selectCurrentLeague = (state: GolfRootState): Partial<Group> =>
  state.leagues[state.ui.currentLeagueId ?? ''] ?? NO_FIELDS

/** Which royales there are, and which of them the player is in. */
function areRoyalesKnown(state: GolfRootState): boolean {
  const {ui, homeScreen} = state
  const id = ui.currentContestId
  const userId = selectUserId(state)
  const awaited =
    id && userId ? [subjects.royales(id), subjects.entries(id, userId)] : []
  return (
    homeScreen.royaleInitialized &&
    awaited.every(subject => subject in ui.answered)
  )
}

/** Nobody knows yet whether there is a tournament, and a league or royale to play it in. */
export const selectIsArriving = (state: GolfRootState): boolean => {
  // A royale's card may be pressed before the royale itself is there, and one may be over.
  const league = selectCurrentLeague(state)
  const hasPlace =
    !!league._id && !isClosed(league) && !!selectCurrentContest(state)
  const isAllKnown = state.ui.hasLoadedAllLeagues && areRoyalesKnown(state)
  return !hasPlace && !isAllKnown
}

export const selectCurrentLeagueName = (state: GolfRootState) =>
  selectCurrentLeague(state).groupName

export const selectCurrentLeagueSize = (state: GolfRootState) =>
  selectCurrentLeague(state).registrationSettings?.maxUsers

export const selectLeagueSchedule = (state: GolfRootState) =>
  selectCurrentLeague(state).details?.contestSchedule

export const selectIsCurrentLeagueSubContest = (state: GolfRootState) =>
  selectCurrentLeague(state).type === SubContest

export const selectCurrentWageringType = (state: GolfRootState) =>
  selectIsCurrentLeagueSubContest(state)
    ? res.Wagering.types.subContest
    : res.Wagering.types.wagering
