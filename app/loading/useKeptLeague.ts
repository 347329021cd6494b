import {selectPlaying} from '@app/leagues/currentLeague'
import {store, useGolfDispatch, useRedux} from '@app/store'
import {selectCurrentLeagueId} from '@app/store/selectors'
import {setCurrentLeagueId} from '@app/store/slices/ui'
import {keep, recall} from '@platform/visit'
import {useEffect, useState} from 'react'

const LEAGUE = 'golf league'
/** In milliseconds. Later it would take the player away from what they have begun elsewhere. */
const WAITS_FOR = 10_000

/**
 * A reload brings back the league that the player was in, as soon as it is loaded, unless they
 * have chosen one by then.
 */
export function useKeptLeague(): void {
  const dispatch = useGolfDispatch()
  const playing = useRedux(selectPlaying)
  const hasChosen = useRedux(({ui}) => ui.hasChosenLeague)
  const [keptId, setKeptId] = useState(() => recall(LEAGUE))
  if (hasChosen && keptId) setKeptId(undefined)

  // The next reload may come before it is loaded.
  useEffect(
    () => keep(LEAGUE, () => keptId ?? selectCurrentLeagueId(store.getState())),
    [keptId],
  )
  useEffect(() => {
    const giveUp = setTimeout(() => setKeptId(undefined), WAITS_FOR)
    return () => clearTimeout(giveUp)
  }, [])
  useEffect(() => {
    const currentLeagueId = playing.find(id => id === keptId)
    if (currentLeagueId) dispatch(setCurrentLeagueId({currentLeagueId}))
  }, [dispatch, playing, keptId])
}
