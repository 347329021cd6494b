/*
 * Hands the trifecta contests' ids to a live event stream and passes its news on: a changed status
 * goes to the handler from useGetTrifectaContestsChanged, an updated contest has the cards fetched
 * again.
 */
import {useFetchTrifecta} from '@app/loading/cardActions'
import {ServerSentEventListener} from '@dfs/live-events/ServerSentEventListener'
import {useCurrentConfig} from './useCurrentConfig'
import {useGetTrifectaContestsChanged} from './useGetTrifectaContestsChanged'
import {usePickEmContestIds} from './usePickEmContestIds'
import {useStreamSource} from './useStreamSource'

/**
 * Keeps the home screen's trifecta cards current from the live events of the
 * pick'em contests. It draws nothing.
 */
export function TrifectSSEListener() {
  // React wants key passed by itself, not spread. A new key mounts the listener afresh.
  const {key, ...source} = useStreamSource()
  const groupId = useCurrentConfig()?.defaults?.groupId
  // The flag is true only when both the address and the token are there.
  const contestIds = usePickEmContestIds(
    !!source.apiUrl && !!source.accessToken,
  )
  const {onContestStatusUpdated} = useGetTrifectaContestsChanged()
  const fetchTrifecta = useFetchTrifecta()

  return (
    <ServerSentEventListener
      key={key}
      {...source}
      groupInterests={groupId ? [groupId] : []}
      contestInterests={contestIds}
      onContestStatusUpdated={onContestStatusUpdated}
      onContestUpdated={fetchTrifecta}
    />
  )
}
