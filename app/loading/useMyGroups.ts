import {playOn, selectPlaying} from '@app/leagues/currentLeague'
import {useGolfDispatch, useRedux} from '@app/store'
import {selectCurrentLeagueId, selectLeagues} from '@app/store/selectors'
import {start} from '@platform/async/start'
import {useRead} from '@platform/reads/useRead'
import {useEffect} from 'react'
import {groups} from './leagueDetails'
import {groupsWithMembers} from './playersGroups'
import {useKeptLeague} from './useKeptLeague'

/** Loads the player's groups, and picks the league to play in. */
export function useMyGroups(): void {
  const dispatch = useGolfDispatch()
  const currentLeagueId = useRedux(selectCurrentLeagueId)
  const leagues = useRedux(selectLeagues)
  const playing = useRedux(selectPlaying)
  useKeptLeague()

  // biome-ignore lint/correctness/useExhaustiveDependencies: what the choice hangs on
  useEffect(
    () => start(dispatch(playOn())),
    [dispatch, currentLeagueId, leagues, playing],
  )

  useRead(groups(useRedux(groupsWithMembers)))
}
