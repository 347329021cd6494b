import {refreshExpiredSession} from '@app/loading/refreshExpiredSession'
import {useQuestionUpdatedSSE} from '@app/loading/useQuestionUpdatedSSE'
import {useRedux} from '@app/store'
import {selectCurrentContestId} from '@app/store/selectors'
import {ServerSentEventListener} from '@dfs/live-events/ServerSentEventListener'
import {start} from '@platform/async/start'
import {selectRoyaleCardGroupIds} from './groupInterests'
import {useContestsSSE} from './useContestsSSE'
import {useGroupEvents} from './useGroupEvents'
import {useGroupInterests} from './useGroupInterests'
import {useHideTabs} from './useHideTabs'
import {useLeaderboardCreatedSSE} from './useLeaderboardCreatedSSE'
import {useSilenceWatchdog} from './useSilenceWatchdog'
import {useSSEListeners} from './useSSEListeners'
import {useStreamSource} from './useStreamSource'

/**
 * Keeps the store current from the live events of the player's groups and of
 * the current contest. It draws nothing.
 */
export function SSEListener() {
  const {key, ...source} = useStreamSource()
  const isTabBarHidden = useHideTabs()
  const groupInterests = useGroupInterests()
  const contestId = useRedux(selectCurrentContestId)
  const royaleGroupIds = useRedux(selectRoyaleCardGroupIds)
  const onContestHeartbeat = useSilenceWatchdog(isTabBarHidden)
  const groupEvents = useGroupEvents()
  const {onContestStatusUpdated, onEntriesCountUpdated, onScoreboardUpdated} =
    useSSEListeners()
  const {onContestUpdated} = useContestsSSE()
  const {onQuestionUpdated} = useQuestionUpdatedSSE()
  const {onLeaderboardCreated} = useLeaderboardCreatedSSE()

  const {accessToken, refreshToken, anonToken} = source
  const isSignedIn = !!accessToken && !!refreshToken && !!anonToken
  if (isTabBarHidden || !isSignedIn || groupInterests.length === 0) return null

  return (
    <ServerSentEventListener
      key={key}
      {...source}
      {...groupEvents}
      groupInterests={groupInterests}
      contestInterests={[contestId]}
      onContestHeartbeat={onContestHeartbeat}
      onReconnect={() => start(refreshExpiredSession)}
      onContestStatusUpdated={onContestStatusUpdated}
      onContestUpdated={onContestUpdated}
      onQuestionUpdated={onQuestionUpdated}
      onLeaderboardCreated={onLeaderboardCreated}
      onScoreboardUpdated={onScoreboardUpdated}
      onEntriesCountUpdated={event =>
        onEntriesCountUpdated(event, royaleGroupIds)
      }
    />
  )
}
