import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {useGolfDispatch, useRedux} from '@app/store'
import {selectLeagues} from '@app/store/selectors'
import {fetchSeasonLongLeaderboard} from '@app/store/thunks/leaderboards'
import {fetchMatchupsForGroups} from '@app/store/thunks/matchups'
import {fetchStandingGroupsMemberships} from '@app/store/thunks/memberships'
import {start} from '@platform/async/start'
import isEqual from 'lodash/isEqual'
import {useEffect} from 'react'

/** Loads matchups, members and standings of every known league. */
export function useLeagueDetails(): void {
  const dispatch = useGolfDispatch()
  const graphQlUrl = useConfig()?.defaults?.urls?.graphql
  const leagues = useRedux(selectLeagues, isEqual)

  useEffect(() => {
    const groupIds = Object.keys(leagues)
    if (!groupIds[0] || groupIds[0] === res.ReduxState.Initialized) return
    start(dispatch(fetchMatchupsForGroups({graphQlUrl, groupIds})))
    start(dispatch(fetchStandingGroupsMemberships({graphQlUrl, groupIds})))
    for (const groupId of groupIds) {
      start(dispatch(fetchSeasonLongLeaderboard({groupId})))
    }
  }, [dispatch, graphQlUrl, leagues])
}
