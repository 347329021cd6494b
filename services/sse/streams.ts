/*
 * Wires up the app's event streams: one service holds the sources, and two subscription managers
 * share it under different keys. A source that reports itself closed is told to reconnect, for as
 * long as the service hasn't closed it.
 */
import {ReconnectingEventSource, type SourceEvent} from '@platform/eventStreams'
import {SSEManager} from './SSEManager'
import {SSEService} from './SSEService'
import {SSESubscriptionManager} from './SSESubscriptionManager'
import {
  EVENT_SOURCE_ENDPOINTS,
  SSESubscriptionService,
} from './SSESubscriptionService'

function reopenWhenClosed({data, target}: SourceEvent): void {
  if (data === ReconnectingEventSource.CLOSED) target.reconnect()
}

export const sseManager = new SSEManager({
  sseService: new SSEService({
    sseLib: ReconnectingEventSource,
    onSourceCreated: ({source}) =>
      source.addEventListener('state', reopenWhenClosed),
    // Before the stream closes, so that this close is for good.
    onSourceClosed: ({source}) =>
      source.removeEventListener('state', reopenWhenClosed),
  }),
})

const contestUpdates = (sseKey?: string) =>
  new SSESubscriptionManager({
    sseSubscriptionService: new SSESubscriptionService({
      sseManager,
      sseEndpoint: EVENT_SOURCE_ENDPOINTS.CONTESTS,
      sseKey,
    }),
  })

/** The golf app's contest updates. */
export const eventSubscriptionManager = contestUpdates('PeltoSSE')
/**
 * The missing key is a map key like others, so this stream and the one above don't replace each
 * other.
 */
export const contestSubscriptionManager = contestUpdates()
