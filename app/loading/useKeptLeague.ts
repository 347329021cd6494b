import {selectPlaying} from '@app/leagues/currentLeague'
import {store, useGolfDispatch, useRedux} from '@app/store'
import {selectCurrentLeagueId} from '@app/store/selectors'
import {setCurrentLeagueId} from '@app/store/slices/ui'
import {keep, recall} from '@platform/visit'
import {useEffect, useState} from 'react'

const LEAGUE = 'golf league'
/** In milliseconds. Later it would take the player away from what they have begun elsewhere. */
const WAITS_FOR = 10_000

/** A reload brings back the league that the player was in, as soon as it is loaded. */
export function useKeptLeague(): void {
  const dispatch = useGolfDispatch()
  const playing = useRedux(selectPlaying)
  const [keptId, setKeptId] = useState(() => recall(LEAGUE))

  useEffect(
    () => keep(LEAGUE, () => selectCurrentLeagueId(store.getState())),
    [],
  )
  useEffect(() => {
    const giveUp = setTimeout(() => setKeptId(undefined), WAITS_FOR)
    return () => clearTimeout(giveUp)
  }, [])
  useEffect(() => {
    const currentLeagueId = playing.find(id => id === keptId)
    if (!currentLeagueId) return
    dispatch(setCurrentLeagueId({currentLeagueId}))
    setKeptId(undefined)
  }, [dispatch, playing, keptId])
}
