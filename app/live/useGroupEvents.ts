import {useGolfDispatch} from '@app/store'
import {start} from '@platform/async/start'
import type {
  GroupCallbacks,
  GroupEventPayload,
} from '@platform/liveEvents/events'
import {useMemo} from 'react'
import {groupEvent, handledGroupEvents} from './groupEvents'
import {reloadLeagueCardsSoon, reloadRoyaleSoon} from './liveReloads'

/** Each event of a group also changes what the cards say of it. */
export function useGroupEvents(): GroupCallbacks {
  const dispatch = useGolfDispatch()

  return useMemo(() => {
    const callbacks: GroupCallbacks = {}
    for (const kind of handledGroupEvents) {
      callbacks[kind] = (event: GroupEventPayload) => {
        start(dispatch(groupEvent(kind, event)))
        start(dispatch(reloadRoyaleSoon()))
        start(dispatch(reloadLeagueCardsSoon()))
      }
    }
    return callbacks
  }, [dispatch])
}
