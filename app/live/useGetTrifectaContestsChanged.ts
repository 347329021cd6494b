import {reloadTrifectaCards} from '@app/loading/cardReloads'
import {useGolfDispatch} from '@app/store'
import {start} from '@platform/async/start'
import {useCallback} from 'react'
import {type ContestEvent, contestStatusUpdated} from './contestEvents'

export function useGetTrifectaContestsChanged() {
  const dispatch = useGolfDispatch()
  const onContestStatusUpdated = useCallback(
    (event: ContestEvent) =>
      start(dispatch(contestStatusUpdated(event, reloadTrifectaCards))),
    [dispatch],
  )
  return {onContestStatusUpdated}
}
