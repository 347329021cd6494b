import {useConfig} from '@app/config/useConfig'
import {groupsOf} from '@app/domain/groups'
import {useGolfDispatch, useRedux} from '@app/store'
import {selectNonPeltoRoyaleLeagues} from '@app/store/selectors'
import {start} from '@platform/async/start'
import {keepAsking} from '@platform/async/untilAnswered'
import {useEffect, useState} from 'react'
import {fetchLeagueContents, fetchStandings} from './leagueDetails'

/** Loads matchups, members and standings of each league once it is known; a royale has none. */
export function useLeagueDetails(): void {
  const dispatch = useGolfDispatch()
  const hasAddress = !!useConfig()?.defaults?.urls?.graphql
  const leagues = useRedux(selectNonPeltoRoyaleLeagues)
  /** By league, what ends its load. */
  const [loads] = useState(() => new Map<string, () => void>())

  useEffect(() => {
    if (!hasAddress) return
    const groupIds = groupsOf(leagues)
      .map(({_id}) => _id)
      .filter(id => !loads.has(id))
    if (groupIds.length === 0) return
    const stop = keepAsking(() => dispatch(fetchLeagueContents(groupIds)))
    for (const id of groupIds) loads.set(id, stop)
    start(dispatch(fetchStandings(groupIds)))
  }, [dispatch, hasAddress, leagues, loads])

  useEffect(
    () => () => {
      for (const stop of loads.values()) stop()
      loads.clear()
    },
    [loads],
  )
}
