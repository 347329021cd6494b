import {useFetchLeagues, useFetchRoyale} from '@app/loading/cardActions'
import {useGolfDispatch} from '@app/store'
import type {
  GroupCallbacks,
  GroupEventPayload,
} from '@dfs/live-events/streamEvents'
import {start} from '@platform/async/start'
import {useMemo} from 'react'
import {groupEvent, handledGroupEvents} from './groupEvents'

/** Each event of a group also changes what the cards say of it. */
export function useGroupEvents(): GroupCallbacks {
  const dispatch = useGolfDispatch()
  const fetchRoyale = useFetchRoyale()
  const fetchLeagues = useFetchLeagues()

  return useMemo(() => {
    const callbacks: GroupCallbacks = {}
    for (const kind of handledGroupEvents) {
      callbacks[kind] = (event: GroupEventPayload) => {
        start(dispatch(groupEvent(kind, event)))
        fetchRoyale()
        fetchLeagues()
      }
    }
    return callbacks
  }, [dispatch, fetchRoyale, fetchLeagues])
}
