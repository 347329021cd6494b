/*
 * Gives a stream listener that dispatches `leaderboardCreated` with each event; it is memoized, so
 * a redraw alone doesn't hand the stream a new callback.
 */
import {useGolfDispatch} from '@app/store'
import {start} from '@platform/async/start'
import {useCallback} from 'react'
import type {ContestEvent} from './contestEvents'
import {leaderboardCreated} from './leaderboardCreated'

export function useLeaderboardCreatedSSE() {
  const dispatch = useGolfDispatch()
  const onLeaderboardCreated = useCallback(
    (event: ContestEvent) => start(dispatch(leaderboardCreated(event))),
    [dispatch],
  )
  return {onLeaderboardCreated}
}
