/*
 * Gives a stream listener that dispatches `contestUpdated` with each event; the callback stays the
 * same as long as `dispatch` does.
 */
import {useGolfDispatch} from '@app/store'
import {start} from '@platform/async/start'
import {useCallback} from 'react'
import {type ContestEvent, contestUpdated} from './contestEvents'

export function useContestsSSE() {
  const dispatch = useGolfDispatch()
  const onContestUpdated = useCallback(
    (event: ContestEvent) => start(dispatch(contestUpdated(event))),
    [dispatch],
  )
  return {onContestUpdated}
}
