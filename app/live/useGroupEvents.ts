/*
 * Builds one callback for each kind in `handledGroupEvents` and keeps the set as long as
 * `dispatch` stays the same. Each callback starts three pieces of work, and none waits for another
 * or stops it by failing to finish.
 */
import {leagueCards, royaleCards} from '@app/loading/cardReloads'
import {useGolfDispatch} from '@app/store'
import {start} from '@platform/async/start'
import type {
  GroupCallbacks,
  GroupEventPayload,
} from '@platform/liveEvents/events'
import {readSoon} from '@platform/reads'
import {useMemo} from 'react'
import {groupEvent, handledGroupEvents} from './groupEvents'

/** Each event of a group also changes what the cards say of it. */
export function useGroupEvents(): GroupCallbacks {
  const dispatch = useGolfDispatch()

  return useMemo(() => {
    const callbacks: GroupCallbacks = {}
    for (const kind of handledGroupEvents) {
      callbacks[kind] = (event: GroupEventPayload) => {
        start(dispatch(groupEvent(kind, event)))
        // The subjects are made when the event arrives, so their keys hold the contest that is
        // current then.
        start(readSoon(royaleCards()))
        start(readSoon(leagueCards()))
      }
    }
    return callbacks
  }, [dispatch])
}
