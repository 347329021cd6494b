import {start} from '@platform/async/start'
import {ServerSentEventListener} from '@platform/liveEvents/ServerSentEventListener'
import {readMissed} from '@platform/reads'
import {useGetConfig} from '../config/useGetConfig'
import {getAccessToken} from '../networking/tokens'
import {LONGEST_PAUSE} from '../operations/readGame'
import {authSelector} from '../store/selectors'
import {useStoreSelector} from '../store/store'
import {handlers} from './handlers'

/** Keeps the store current from the contest's live events. It draws nothing. */
export function SSEListener({
  contestId,
  onBreak,
  onHearing = () => start(readMissed('live game')),
}: {
  contestId: string
  /** What happens from now on, nobody tells. */
  onBreak?: () => void
  /** All is told from now on; what happened before may not have been. */
  onHearing?: () => void
}) {
  const {accessToken, anonToken, refreshToken} = useStoreSelector(authSelector)
  const {urls} = useGetConfig()
  if (!accessToken || !anonToken || !refreshToken) return null
  return (
    <ServerSentEventListener
      accessToken={accessToken}
      freshAccessToken={getAccessToken}
      contestServiceUrl={urls?.contestSSEUrl}
      contestInterests={[contestId]}
      {...handlers}
      onBreak={onBreak}
      onReopened={onHearing}
      onFollowing={onHearing}
      longestPause={LONGEST_PAUSE}
    />
  )
}
