import {useConfig} from '@app/config/useConfig'
import {res} from '@app/constants/res'
import {useGolfDispatch, useRedux} from '@app/store'
import {selectLeagueIds} from '@app/store/selectors'
import {start} from '@platform/async/start'
import {keepAsking} from '@platform/async/untilAnswered'
import {useEffect, useState} from 'react'
import {fetchLeagueContents, fetchStandings} from './leagueDetails'

/** Loads matchups, members and standings of each league once it is known. */
export function useLeagueDetails(): void {
  const dispatch = useGolfDispatch()
  const hasAddress = !!useConfig()?.defaults?.urls?.graphql
  const leagueIds = useRedux(selectLeagueIds)
  /** By league, what ends its load. */
  const [loads] = useState(() => new Map<string, () => void>())

  useEffect(() => {
    if (!hasAddress || leagueIds[0] === res.ReduxState.Initialized) return
    const groupIds = leagueIds.filter(id => !loads.has(id))
    if (groupIds.length === 0) return
    const stop = keepAsking(() => dispatch(fetchLeagueContents(groupIds)))
    for (const id of groupIds) loads.set(id, stop)
    start(dispatch(fetchStandings(groupIds)))
  }, [dispatch, hasAddress, leagueIds, loads])

  useEffect(
    () => () => {
      for (const stop of loads.values()) stop()
      loads.clear()
    },
    [loads],
  )
}
