import {useGolfDispatch} from '@app/store'
import {useCallback} from 'react'
import {useFetchLeagues, useFetchRoyale, useFetchTrifecta} from './cardActions'
import {resumeLiveUpdates} from './liveUpdates'

/** Brings the home screen up to date, as after a stay on a web page. */
export function useReloadContestData(): () => Promise<void> {
  const dispatch = useGolfDispatch()
  const fetchTrifecta = useFetchTrifecta()
  const fetchRoyale = useFetchRoyale()
  const fetchLeagues = useFetchLeagues()

  return useCallback(async () => {
    fetchTrifecta()
    fetchRoyale()
    fetchLeagues()
    await dispatch(resumeLiveUpdates())
  }, [dispatch, fetchTrifecta, fetchRoyale, fetchLeagues])
}
