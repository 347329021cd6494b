/*
 * Connects the stream listener to the app: addresses and interests come from the configuration,
 * tokens from the store, and each callback passes its arguments on to the shared event emitter.
 * Other code can thus subscribe to an event without knowing the streams. The component keeps no
 * state and draws nothing itself.
 */
import {ContentTypes} from '@dfs/enums/configuration'
import {SSEChannels} from '@dfs/enums/liveEvents'
import {useStoreSelector} from '@dfs/store'
import {useConfigService} from '@dfs/useCases/useService'
import {useSyncExternalStore} from 'react'
import {REALTIME_EVENTS, type RealtimeEvent} from './realtimeEvents'
import {ServerSentEventListener} from './ServerSentEventListener'
import {sseEventEmitter} from './sseEventEmitter'

/**
 * Fixes the event first and takes the values later, so the result fits callbacks with any number
 * of arguments.
 */
const emit =
  (event: RealtimeEvent) =>
  (...values: unknown[]) =>
    sseEventEmitter.emit(event, ...values)

/**
 * Built once for the module, so the listener gets the same functions at each render.
 */
const callbacks = {
  onContestHeartbeat: emit(REALTIME_EVENTS.HEARTBEAT),
  onEntriesCountUpdated: emit(REALTIME_EVENTS.ENTRIES_COUNT_UPDATED),
  onLeaderboardCreated: emit(REALTIME_EVENTS.LEADERBOARD_CREATED_EVENT),
  onScoreboardUpdated: emit(REALTIME_EVENTS.SCOREBOARD_UPDATED_EVENT),
  onContestStatusUpdated: emit(REALTIME_EVENTS.CONTEST_STATUS_UPDATED),
  onContestUpdated: emit(REALTIME_EVENTS.CONTEST_UPDATED),
  onClientBackendContestUpdated: emit(REALTIME_EVENTS.CBE_CONTEST_UPDATED),
  onQuestionCreated: emit(REALTIME_EVENTS.QUESTION_CREATED),
  onQuestionUpdated: emit(REALTIME_EVENTS.QUESTION_UPDATED),
  onQuestionDeleted: emit(REALTIME_EVENTS.QUESTION_DELETED),
  onEntriesStatusesUpdated: emit(REALTIME_EVENTS.ENTRIES_STATUSES_UPDATED),
  onBulkQuestionStatusUpdated: emit(
    REALTIME_EVENTS.BULK_QUESTION_STATUS_UPDATED,
  ),
  onBulkQuestionsUpdated: emit(REALTIME_EVENTS.BULK_QUESTIONS_UPDATED),
  onSportdataUpdated: emit(REALTIME_EVENTS.SPORTDATA_UPDATED_EVENT),
  onReconnect: emit(REALTIME_EVENTS.RECONNECT),
  // Carries the listener's tokens: what travels here must never be logged.
  onConnectionFailed: emit(REALTIME_EVENTS.DISCONNECT),
}

/** Puts the fantasy back-end's live events on the bus while it is mounted. */
export function SSEListener() {
  const configService = useConfigService()
  // The streams take addresses that arrive late when they connect next.
  useSyncExternalStore(configService.onChange, configService.getCurrentConfig)
  // Any change in the authentication state renders this again and hands the listener the new
  // tokens.
  const {anonToken, accessToken, refreshToken} = useStoreSelector(
    state => state.authentication,
  )
  // The anonymous token fills in for a missing or empty access or refresh token, so streams also
  // open before a login. With no token at all the access token is '', and the listener doesn't
  // connect. New addresses or client back-end interests arrive as props but don't reopen the
  // streams by themselves.
  return (
    <ServerSentEventListener
      apiUrl={configService.getUrl(ContentTypes.API)}
      contestServiceUrl={configService.getUrl(ContentTypes.CONTEST_SSE)}
      clientBackendUrl={configService.getUrl(ContentTypes.CBE_SSE)}
      clientBackendInterests={configService.getValue(
        'defaults.clientBackendInterests',
        [SSEChannels.contestUpdates],
      )}
      anonToken={anonToken ?? ''}
      accessToken={accessToken || anonToken || ''}
      refreshToken={refreshToken || anonToken || ''}
      {...callbacks}
    />
  )
}
