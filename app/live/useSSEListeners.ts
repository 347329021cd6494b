/*
 * Gives one memoized set of listeners that turn stream events into dispatched thunks. A status
 * change also carries the royale reload, for `contestStatusUpdated` to use.
 */
import {useGolfDispatch} from '@app/store'
import {start} from '@platform/async/start'
import {useMemo} from 'react'
import {
  type ContestEvent,
  contestStatusUpdated,
  entriesCountUpdated,
  scoreboardUpdated,
} from './contestEvents'
import {reloadRoyaleSoon} from './liveReloads'

export function useSSEListeners() {
  const dispatch = useGolfDispatch()
  return useMemo(
    () => ({
      onContestStatusUpdated: (event: ContestEvent) =>
        start(dispatch(contestStatusUpdated(event, reloadRoyaleSoon))),
      // The royale ids come with the call, so a change of them doesn't make a new set of
      // listeners.
      onEntriesCountUpdated: (event: ContestEvent, royaleIds: string[]) =>
        start(dispatch(entriesCountUpdated(event, royaleIds))),
      onScoreboardUpdated: (event: ContestEvent) =>
        start(dispatch(scoreboardUpdated(event))),
    }),
    [dispatch],
  )
}
