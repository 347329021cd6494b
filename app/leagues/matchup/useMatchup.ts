import {useGolfDispatch, useRedux, useReduxWith} from '@app/store'
import {
  selectCurrentContest,
  selectCurrentLeague,
  selectCurrentLeagueMemberships,
  selectMatchupUserId,
  selectUserId,
  selectWageringEntriesForMatchupUsers,
} from '@app/store/selectors'
import {setCurrentMatchupUserId} from '@app/store/slices/ui'
import {useEffect} from 'react'
import {useLeagueScheduleMatchups} from '../schedule/useLeagueScheduleMatchups'
import {firstViewed, matchupSides} from './matchupSides'
import type {MatchupParams} from './params'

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
  const userIds = [row?.top.userId, row?.bottom.userId].filter(Boolean)
  const entries = useReduxWith(selectWageringEntriesForMatchupUsers, {
    userIds,
    groupId,
  })
  const currentContest = useRedux(selectCurrentContest)
  const sides = matchupSides({row, params, entries, league, currentContest})

  const firstId = firstViewed(sides, useRedux(selectUserId))
  useEffect(() => {
    dispatch(setCurrentMatchupUserId({currentMatchupUserId: firstId}))
  }, [dispatch, firstId])

  return {
    sides,
    total: useRedux(selectCurrentLeagueMemberships).length,
    viewedId: useRedux(selectMatchupUserId),
    view: (userId: string) =>
      dispatch(setCurrentMatchupUserId({currentMatchupUserId: userId})),
  }
}
