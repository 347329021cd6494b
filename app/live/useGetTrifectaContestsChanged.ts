/*
 * Gives two memoized listeners that share one reload of the trifecta cards. A status change hands
 * that reload to `contestStatusUpdated` as a function, while a contest update dispatches it
 * directly and ignores the event.
 */
import {useGolfDispatch} from '@app/store'
import {start} from '@platform/async/start'
import {useCallback} from 'react'
import {type ContestEvent, contestStatusUpdated} from './contestEvents'
import {reloadTrifectaSoon} from './liveReloads'

export function useGetTrifectaContestsChanged() {
  const dispatch = useGolfDispatch()
  const onContestStatusUpdated = useCallback(
    (event: ContestEvent) =>
      start(dispatch(contestStatusUpdated(event, reloadTrifectaSoon))),
    [dispatch],
  )
  const onContestUpdated = useCallback(
    () => start(dispatch(reloadTrifectaSoon())),
    [dispatch],
  )
  return {onContestStatusUpdated, onContestUpdated}
}
