import {useGolfDispatch} from '@app/store'
import {useCallback} from 'react'
import {useFetchAllCards} from './cardActions'
import {resumeLiveUpdates} from './liveUpdates'

/** Brings the home screen up to date, as after a stay on a web page. */
export function useReloadContestData(): () => Promise<void> {
  const dispatch = useGolfDispatch()
  const fetchCards = useFetchAllCards()

  return useCallback(async () => {
    fetchCards()
    await dispatch(resumeLiveUpdates())
  }, [dispatch, fetchCards])
}
