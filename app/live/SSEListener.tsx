import {refreshExpiredSession} from '@app/loading/refreshExpiredSession'
import {useGolfDispatch, useRedux} from '@app/store'
import {selectCurrentContestId} from '@app/store/selectors'
import {start} from '@platform/async/start'
import {ServerSentEventListener} from '@platform/liveEvents/ServerSentEventListener'
import {catchUp, STREAMS_OPEN_WITHIN} from './catchUp'
import {reloadCurrentContest} from './reloadCurrentContest'
import {useContestEvents} from './useContestEvents'
import {useGroupEvents} from './useGroupEvents'
import {useGroupInterests} from './useGroupInterests'
import {useHideTabs} from './useHideTabs'
import {usePickEmContestIds} from './usePickEmContestIds'
import {useSilenceWatchdog} from './useSilenceWatchdog'
import {useStreamSource} from './useStreamSource'

/**
 * Keeps the store current from the live events of the player's groups, of the
 * current contest and of the trifecta contests. It draws nothing. All of golf
 * shares its two streams: a browser opens only six connections to one host.
 */
export function SSEListener() {
  const dispatch = useGolfDispatch()
  const {key, isSignedIn, groupServiceUrl, contestServiceUrl, ...source} =
    useStreamSource()
  const isTabBarHidden = useHideTabs()
  const groupInterests = useGroupInterests()
  const contestId = useRedux(selectCurrentContestId)
  const trifectaIds = usePickEmContestIds(isSignedIn)
  const onContestHeartbeat = useSilenceWatchdog(isTabBarHidden)
  const groupEvents = useGroupEvents()
  const contestEvents = useContestEvents(trifectaIds)

  // Whoever plays in no group follows the trifecta contests only.
  const isInGroup = groupInterests.length > 0
  const contestInterests = [
    ...(isInGroup && contestId ? [contestId] : []),
    ...trifectaIds,
  ]
  // A stream without interests would bring the events of every contest.
  const hasContests = contestInterests.length > 0
  if (isTabBarHidden || !isSignedIn || !(isInGroup || hasContests)) return null

  return (
    <ServerSentEventListener
      key={key}
      {...source}
      groupServiceUrl={isInGroup ? groupServiceUrl : undefined}
      groupInterests={groupInterests}
      {...groupEvents}
      contestServiceUrl={hasContests ? contestServiceUrl : undefined}
      contestInterests={contestInterests}
      {...contestEvents}
      onContestHeartbeat={onContestHeartbeat}
      onReconnect={() => start(refreshExpiredSession)}
      onReopened={() => start(catchUp)}
      onFollowing={unheard => {
        if (isInGroup) start(dispatch(reloadCurrentContest()))
        // For less, a launch doesn't load everything twice.
        if (unheard > STREAMS_OPEN_WITHIN) start(catchUp)
      }}
    />
  )
}
