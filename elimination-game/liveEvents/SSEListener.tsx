import {ServerSentEventListener} from '@platform/liveEvents/ServerSentEventListener'
import {useGetConfig} from '../config/useGetConfig'
import {refreshAccessToken} from '../networking/tokens'
import {catchUp, loseTouch, readAgain} from '../operations/catchUp'
import {authSelector} from '../store/selectors'
import {useStoreSelector} from '../store/store'
import {handlers} from './handlers'

/** In milliseconds. A round is over soon. */
const LONGEST_PAUSE = 3000

/** Keeps the store current from the contest's live events. It draws nothing. */
export function SSEListener({contestId}: {contestId: string}) {
  const {accessToken, anonToken, refreshToken} = useStoreSelector(authSelector)
  const {urls} = useGetConfig()
  if (!accessToken || !anonToken || !refreshToken) return null
  return (
    <ServerSentEventListener
      accessToken={accessToken}
      freshAccessToken={refreshAccessToken}
      contestServiceUrl={urls?.contestSSEUrl}
      contestInterests={[contestId]}
      {...handlers}
      onConnectionFailed={loseTouch}
      onReopened={catchUp}
      onFollowing={readAgain}
      longestPause={LONGEST_PAUSE}
    />
  )
}
