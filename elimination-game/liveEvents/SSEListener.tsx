import {ServerSentEventListener} from '@platform/liveEvents/ServerSentEventListener'
import {useGetConfig} from '../config/useGetConfig'
import {refreshAccessToken} from '../networking/tokens'
import {catchUp, loseTouch} from '../operations/catchUp'
import {authSelector} from '../store/selectors'
import {useStoreSelector} from '../store/store'
import {handlers} from './handlers'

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
    />
  )
}
