import {res} from '@app/constants/res'
import {GroupUtil, groupsOf, sortByMoment} from '@app/domain/groups'
import {clock} from '@platform/clock'
import {createSelector} from '@reduxjs/toolkit'
import type {Group} from '@services/shared/records'
import keyBy from 'lodash/keyBy'
import {selectCurrentContestId} from './contests'
import {selectRoyaleEntry, selectSubContestEntryByGroupId} from './entries'
import {
  selectCurrentLeague,
  selectLeagues,
  selectLeaguesWithActiveStatus,
} from './leagues'
import type {Selector} from './state'

const {Type, Status} = res.Groups

/** Oldest first. */
const idsByCreation = (groups: Group[]): string[] =>
  sortByMoment(groups, ({audit}) => audit?.createdDate).map(({_id}) => _id)

const isActiveLeague = ({type, status}: Group) =>
  type === Type.Matchup && status === Status.Active

function isScheduled({details}: Partial<Group>, contestId: string): boolean {
  const {regularSeasonSchedule, playoffSchedule} =
    details?.contestSchedule ?? {}
  return [regularSeasonSchedule, playoffSchedule].some(season =>
    season?.includes(contestId),
  )
}

/** The open royale groups, earliest start first. */
export const selectTarnelLive = createSelector(
  [selectLeagues],
  GroupUtil.getTarnelLiveGroupsFromHash,
)

/** The royale group that is running now. */
export const selectCurrentSubContest: Selector<Group | undefined> = state =>
  selectTarnelLive(state).find(
    ({details}) => Date.parse(details?.startDate ?? '') < clock.now(),
  )

/**
 * The player's leagues; nothing while they haven't arrived. A league that was
 * renewed for another season can be left out.
 */
export const matchupLeaguesByDate = (leavesOutContinued = false) =>
  createSelector([selectLeagues], leagues => {
    if (res.ReduxState.Initialized in leagues) return undefined
    const groups = groupsOf(leagues)
    const continued = new Set(
      leavesOutContinued
        ? groups.flatMap(({details}) => details?.previousGroupIds ?? [])
        : [],
    )
    return idsByCreation(
      groups.filter(
        ({_id, type}) => type === Type.Matchup && !continued.has(_id),
      ),
    )
  })

export const activeMatchupLeaguesByDate = createSelector(
  [selectLeagues],
  leagues => idsByCreation(groupsOf(leagues).filter(isActiveLeague)),
)

export const leaguesByCreatedDate = createSelector([selectLeagues], leagues =>
  idsByCreation(groupsOf(leagues)),
)

/** The leagues that a player's first wager in a contest counts for. */
export const indexLeagueIdsForWagerSubmitPicks = createSelector(
  [selectLeagues],
  leagues =>
    groupsOf(leagues)
      .filter(
        ({type, status}) =>
          type === Type.Matchup &&
          (status === Status.Registration || status === Status.Active),
      )
      .map(({_id}) => _id),
)

export const isCurrentLeagueMatchupAndHaveContest: Selector<
  boolean
> = state => {
  const league = selectCurrentLeague(state)
  return (
    league.type !== Type.SubContest &&
    isScheduled(league, selectCurrentContestId(state))
  )
}

/** Whether a new live question concerns the player. */
export const shouldUserSeePopup: Selector<boolean> = state => {
  const royale = selectCurrentSubContest(state)
  if (royale && selectSubContestEntryByGroupId(royale._id)(state)) return true
  const contestId = selectCurrentContestId(state)
  return selectLeaguesWithActiveStatus(state).some(league =>
    isScheduled(league, contestId),
  )
}

/** With them the royale group that the player has entered. */
export const selectActiveLeaguesAndTarnelLive = createSelector(
  [
    selectLeagues,
    state =>
      selectTarnelLive(state).find(({_id}) => selectRoyaleEntry(state, _id)),
  ],
  (leagues, royale) =>
    keyBy(
      [
        ...groupsOf(leagues).filter(isActiveLeague),
        ...(royale ? [royale] : []),
      ],
      '_id',
    ),
)
