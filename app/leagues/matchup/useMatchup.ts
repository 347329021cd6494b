/*
 * Gathers a matchup's row, entries and league from the store, has matchupSides work out the
 * figures, and marks the sides that aren't known yet. The viewed player lives in the store: an
 * effect sets the first one, view replaces it, and viewedId reads it back.
 */
import {useGolfDispatch, useRedux, useReduxWith} from '@app/store'
import {useMembers} from '@app/store/known/members'
import {UNKNOWN} from '@app/store/known/unknown'
import {
  selectCurrentContest,
  selectCurrentLeague,
  selectMatchupUserId,
  selectUserId,
  selectWageringEntriesForMatchupUsers,
} from '@app/store/selectors'
import {setCurrentMatchupUserId} from '@app/store/slices/ui'
import {useEffect} from 'react'
import {useLeagueScheduleMatchups} from '../schedule/useLeagueScheduleMatchups'
import {firstViewed, matchupSides} from './matchupSides'
import type {MatchupParams} from './params'
import {useIsUnknown} from './useIsUnknown'

/** Both sides of a matchup, and whose wagers are looked at. */
export function useMatchup(params: MatchupParams) {
  const dispatch = useGolfDispatch()
  const league = useRedux(selectCurrentLeague)
  const groupId = league._id ?? ''
  const {matchups} = useLeagueScheduleMatchups({
    leagueId: groupId,
    contestId: params.contestId,
  })
  const row = matchups.find(({id}) => id === params.matchupId)
  // Empty ids are dropped, so a bye asks for one player and an absent row for none.
  const userIds = [row?.top.userId, row?.bottom.userId].filter(Boolean)
  const entries = useReduxWith(selectWageringEntriesForMatchupUsers, {
    userIds,
    groupId,
  })
  const currentContest = useRedux(selectCurrentContest)
  const [left, right] = matchupSides({
    row,
    params,
    entries,
    league,
    currentContest,
  })
  // Both hooks run on each render, even without a row, which keeps their order fixed.
  const sides = [
    {...left, isUnknown: useIsUnknown(row?.top, params)},
    {...right, isUnknown: useIsUnknown(row?.bottom, params)},
  ] as const
  const {all: members} = useMembers(groupId)

  const firstId = firstViewed(sides, useRedux(selectUserId))
  // Runs again only when firstId changes, for example from empty to an id once the row is there.
  // New scores leave it as it is, so a pick made through view stays.
  useEffect(() => {
    dispatch(setCurrentMatchupUserId({currentMatchupUserId: firstId}))
  }, [dispatch, firstId])

  // The total stays undefined until the members are known, rather than showing a league of 0.
  return {
    sides,
    total: members === UNKNOWN ? undefined : members.length,
    viewedId: useRedux(selectMatchupUserId),
    view: (userId: string) =>
      dispatch(setCurrentMatchupUserId({currentMatchupUserId: userId})),
  }
}
