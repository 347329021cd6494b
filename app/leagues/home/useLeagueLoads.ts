import {useConfig} from '@app/config/useConfig'
import {GroupUtil} from '@app/domain/groups'
import {useGolfDispatch, useRedux} from '@app/store'
import {
  selectCurrentLeagueId,
  selectLeagueSchedule,
  selectNonPeltoRoyaleLeagues,
} from '@app/store/selectors'
import {fetchContests} from '@app/store/thunks/contests'
import {
  fetchMatchupsForGroups,
  fetchMatchupsForLeagueContest,
} from '@app/store/thunks/matchups'
import {keepAsking} from '@platform/async/untilAnswered'
import {useEffect} from 'react'
import {finalOf, scheduledIds} from './schedule'

const BETWEEN = '\n'

/** Loads the tournaments and matchups that the screens of a league show. */
export function useLeagueLoads(): void {
  const dispatch = useGolfDispatch()
  const graphQlUrl = useConfig()?.defaults?.urls?.graphql
  const groupId = useRedux(selectCurrentLeagueId)
  const schedule = useRedux(selectLeagueSchedule)
  const contestId = finalOf(schedule)
  // As texts: what is loaded changes the records around these ids.
  const scheduled = scheduledIds(schedule).join(BETWEEN)
  const leagues = GroupUtil.removeInitializedFromIdArray(
    Object.keys(useRedux(selectNonPeltoRoyaleLeagues)),
  ).join(BETWEEN)

  useEffect(() => {
    if (!groupId || !contestId) return
    const final = {graphQlUrl, groupId, contestId}
    return keepAsking(() => dispatch(fetchMatchupsForLeagueContest(final)))
  }, [dispatch, graphQlUrl, groupId, contestId])

  useEffect(() => {
    if (!scheduled) return
    const contestIds = scheduled.split(BETWEEN)
    return keepAsking(() => dispatch(fetchContests({graphQlUrl, contestIds})))
  }, [dispatch, graphQlUrl, scheduled])

  useEffect(() => {
    if (!leagues) return
    const groupIds = leagues.split(BETWEEN)
    return keepAsking(() =>
      dispatch(fetchMatchupsForGroups({graphQlUrl, groupIds})),
    )
  }, [dispatch, graphQlUrl, leagues])
}
