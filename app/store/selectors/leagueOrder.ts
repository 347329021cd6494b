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
  selectRenewedLeagueIds,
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

const isRunning = ({details}: Group): boolean =>
  Date.parse(details?.startDate ?? '') < clock.now()

/** Those that the player is in, also before their start: picks are taken already. */
export const selectEnteredRoyales: Selector<Group[]> = state => {
  const current = selectCurrentContestId(state)
  return selectTarnelLive(state).filter(({_id}) => {
    const entry = selectSubContestEntryByGroupId(_id)(state)
    // Of a royale from last week nobody may have heard yet that it is over.
    return entry && (!entry.contestId || entry.contestId === current)
  })
}

/** The royale group that is running now. Two may overlap: one that the player is in counts first. */
export const selectCurrentSubContest: Selector<Group | undefined> = state =>
  selectEnteredRoyales(state).find(isRunning) ??
  selectTarnelLive(state).find(isRunning)

/**
 * The player's leagues; nothing while they haven't arrived. A league that was
 * renewed for another season can be left out.
 */
export const matchupLeaguesByDate = (leavesOutContinued = false) =>
  createSelector(
    [selectLeagues, selectRenewedLeagueIds],
    (leagues, renewed) => {
      if (res.ReduxState.Initialized in leagues) return undefined
      const isLeftOut = (id: string) => leavesOutContinued && renewed.has(id)
      return idsByCreation(
        groupsOf(leagues).filter(
          ({_id, type}) => type === Type.Matchup && !isLeftOut(_id),
        ),
      )
    },
  )

export const activeMatchupLeaguesByDate = createSelector(
  [selectLeagues],
  leagues => idsByCreation(groupsOf(leagues).filter(isActiveLeague)),
)

export const leaguesByCreatedDate = createSelector([selectLeagues], leagues =>
  idsByCreation(groupsOf(leagues)),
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
  if (selectEnteredRoyales(state).some(isRunning)) return true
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
