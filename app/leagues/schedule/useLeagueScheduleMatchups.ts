/*
 * Takes the stored matchups of a whole season or of one tournament, turns them into rows and puts
 * these in order. A season is sorted by start date, a single tournament by rank with its byes at
 * the end. The rows come from the store alone, and a request is sent only when the caller runs
 * refetch.
 */
import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {MatchupUtils} from '@app/domain/MatchupUtils'
import type {LeagueScheduleRow} from '@app/domain/scheduleRows'
import {useGolfDispatch, useRedux, useReduxWith} from '@app/store'
import {
  selectMatchupsForGroupAndContest,
  selectMatchupsForGroupAndUser,
  selectUserId,
  selectUserWageringEntriesByGroup,
} from '@app/store/selectors'
import {fetchAllGroupMatchups} from '@app/store/thunks/matchups'
import {useI18n} from '@services/i18n/useI18n'
import sortBy from 'lodash/sortBy'
import {useMemo} from 'react'

type Wanted = {
  leagueId: string
  /** A tournament's, or `res.Schedule.Full` for the player's whole season. */
  contestId: string
}

const isWholeSeason = (contestId: string) => contestId === res.Schedule.Full

/**
 * Choosing the selector in here lets a single hook call serve both cases, so the order of hooks
 * stays the same when the player switches between them.
 */
const selectWanted = ({leagueId, contestId}: Wanted) =>
  isWholeSeason(contestId)
    ? selectMatchupsForGroupAndUser(leagueId)
    : selectMatchupsForGroupAndContest(leagueId, contestId)

/** The best seed first; whoever has none comes last. */
const byRank = (rows: LeagueScheduleRow[]) =>
  sortBy(rows, ({top}) =>
    typeof top.rank === 'number' ? top.rank : Number.POSITIVE_INFINITY,
  )

/** Byes come after the matchups that are played. */
function inRankOrder(rows: LeagueScheduleRow[]): LeagueScheduleRow[] {
  // The defaults cover a split that gives nothing or lacks one of the groups. Regular rows ranked
  // 3, none and 1 come out as 1, 3 and none; the byes follow, sorted in the same way.
  const {regular = [], byes = []} = MatchupUtils.splitMatchups(rows) ?? {}
  return [...byRank(regular), ...byRank(byes)]
}

/** A league's matchups, as rows in the order in which they are shown. */
export function useLeagueScheduleMatchups({leagueId, contestId}: Wanted) {
  const dispatch = useGolfDispatch()
  const i18n = useI18n()
  const graphQlUrl = useConfig()?.defaults?.urls?.graphql
  const userId = useRedux(selectUserId)
  const stored = useReduxWith(selectWanted, {leagueId, contestId})
  const entries = useReduxWith(selectUserWageringEntriesByGroup, leagueId)

  // The schedule uses this array as an input of its own memo, so a new array on every render would
  // lay the scores over the rows each time.
  const matchups = useMemo(() => {
    const rows = stored.map(matchup =>
      MatchupUtils.getLeagueScheduleMatchup(matchup, userId, i18n, entries),
    )
    return isWholeSeason(contestId)
      ? (MatchupUtils.sortByStartDate(rows) ?? [])
      : inRankOrder(rows)
  }, [stored, userId, i18n, entries, contestId])

  // Only the league is passed, not the contest, so the request is the same whatever the picker
  // shows.
  const refetch = () =>
    dispatch(fetchAllGroupMatchups({graphQlUrl, groupId: leagueId}))

  return {refetch, matchups}
}
