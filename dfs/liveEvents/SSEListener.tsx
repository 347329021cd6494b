/*
 * Feeds the shared bus from the live streams. The store supplies the token and the config service
 * the addresses and interests; ServerSentEventListener does the connecting, and its callbacks emit
 * on the bus under the event's name. The component renders nothing else and keeps no state of its
 * own.
 */
import {ContentTypes} from '@dfs/enums/configuration'
import {SSEChannels} from '@dfs/enums/liveEvents'
import {networkingService} from '@dfs/networking'
import {useStoreSelector} from '@dfs/store'
import {useConfigService} from '@dfs/useCases/useService'
import {type ContestCallbacks, liveEvents} from '@platform/liveEvents/events'
import {ServerSentEventListener} from '@platform/liveEvents/ServerSentEventListener'
import {
  type BusEvent,
  type BusEvents,
  sseEventEmitter,
} from '@platform/liveEvents/sseEventEmitter'
import {useSyncExternalStore} from 'react'

/**
 * The first call fixes the event, the second sends its values: emit('contestUpdated')(body) ends
 * in sseEventEmitter.emit('contestUpdated', body).
 */
const emit =
  <Event extends BusEvent>(event: Event) =>
  (...values: BusEvents[Event]) =>
    sseEventEmitter.emit(event, ...values)

const events = {...liveEvents.contest, ...liveEvents.clientBackend}
/**
 * Built once when the module loads, so these callbacks stay the same functions from render to
 * render.
 */
const callbacks: ContestCallbacks = Object.fromEntries(
  (Object.keys(events) as (keyof typeof events)[]).map(name => [
    events[name].callback,
    emit(name),
  ]),
)

/** In milliseconds. For less, the section doesn't load everything twice. */
const SHORT_WHILE = 1000

/** Puts the fantasy back-end's live events on the bus while it is mounted. */
export function SSEListener() {
  const configService = useConfigService()
  // The streams take addresses that arrive late when they connect next.
  useSyncExternalStore(configService.onChange, configService.getCurrentConfig)
  // Signing in moves the choice below from the anonymous token to the user's. An empty access
  // token counts as none.
  const {anonToken, accessToken} = useStoreSelector(
    state => state.authentication,
  )
  return (
    <ServerSentEventListener
      contestServiceUrl={configService.getUrl(ContentTypes.CONTEST_SSE)}
      clientBackendUrl={configService.getUrl(ContentTypes.CBE_SSE)}
      clientBackendInterests={configService.getValue(
        'defaults.clientBackendInterests',
        [SSEChannels.contestUpdates],
      )}
      accessToken={accessToken || anonToken}
      freshAccessToken={networkingService.freshAccessToken}
      {...callbacks}
      onContestHeartbeat={emit('heartbeat')}
      onReconnect={emit('reconnect')}
      onConnectionFailed={emit('disconnect')}
      onReopened={emit('reopened')}
      onFollowing={unheard => {
        // The limit itself doesn't count: 1500 emits "reopened", 1000 doesn't.
        if (unheard > SHORT_WHILE) emit('reopened')()
      }}
    />
  )
}
