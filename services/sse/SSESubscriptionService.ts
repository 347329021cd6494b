/*
 * Turns the wanted events and interests into one stream address and hands what arrives to the
 * subscribers. Subscribing, unsubscribing and changing interests all end in a reopening, which
 * attaches one handler for every event name. That handler parses the data and tells the listeners
 * of its type. Setting the configuration opens nothing by itself: a change or a resume has to
 * follow.
 */
import {ReconnectingEventSource, type SourceEvent} from '@platform/eventStreams'
import {segment} from '@platform/http/segment'
import {withoutNulls} from '@platform/http/withoutNulls'
import {makeListeners} from '@platform/listeners/makeListeners'
import {NamedListeners} from '@platform/listeners/NamedListeners'
import {fromJSON} from '@platform/values/fromJSON'
import type {CurrentConfig} from '@services/shared/RemoteConfig'
import type {SSEManager} from './SSEManager'

export const EVENT_SOURCE_ENDPOINTS = {
  CONTESTS: '/api/v1/contests/updates/',
} as const

type Subscription = {event: string; callback: (value: unknown) => void}
/** What a stream tells of itself. */
const STATE = 'state'

type StreamConfig = Pick<CurrentConfig, 'apiUrl' | 'tenantId'>

/**
 * Keeps one stream of contest updates open for the events and interests that
 * are wanted right now. The server learns them from the address, so each
 * change opens the stream anew.
 */
export class SSESubscriptionService {
  private readonly sseManager: SSEManager
  private readonly endpoint: string
  private readonly key: string | undefined
  /**
   * Outlives the streams: each reopening takes the event names from here.
   */
  private readonly listeners = new NamedListeners<unknown>()
  private readonly openings = makeListeners()
  /**
   * As a set it holds an interest once however often it is added, so a single removal ends it.
   */
  private readonly interests = new Set<string>()
  private config: StreamConfig = {}

  constructor(options: {
    sseManager: SSEManager
    sseEndpoint: string
    sseKey?: string
  }) {
    this.sseManager = options.sseManager
    this.endpoint = options.sseEndpoint
    this.key = options.sseKey
  }

  init({config}: {config: StreamConfig}): void {
    this.config = config
  }

  addInterest({interest}: {interest: string}): void {
    this.interests.add(interest)
    this.reopen()
  }

  removeInterest({interest}: {interest: string}): void {
    this.interests.delete(interest)
    this.reopen()
  }

  subscribe({event, callback}: Subscription): void {
    this.listeners.add(event, callback)
    this.reopen()
  }

  unsubscribe({event, callback}: Subscription): void {
    this.listeners.remove(event, callback)
    this.reopen()
  }

  unsubscribeAll({event}: {event: string}): void {
    this.listeners.removeAll(event)
  }

  /** What happened before an opening, the first one included, nobody heard. */
  onOpened(listener: () => unknown): () => void {
    return this.openings.add(listener)
  }

  getSubscribedEvents(): string[] {
    return this.listeners.names()
  }

  /** Subscriptions and interests stay for when updates go on. */
  pauseUpdates(): void {
    // The handlers come off before the close, because afterwards the key leads to no source.
    for (const eventName of [STATE, ...this.listeners.names()]) {
      this.sseManager.removeEventListener({
        key: this.key,
        eventName,
        callback: this.onMessage,
      })
    }
    this.sseManager.close({key: this.key})
  }

  resumeUpdates(): void {
    this.reopen()
  }

  private reopen(): void {
    const events = this.listeners.names()
    const url = this.address()
    // Without events or an address nothing is touched, so a stream that is open stays open.
    if (events.length === 0 || !url) return
    // The close has to come first, since opening is ignored for a key that still has a stream.
    this.sseManager.close({key: this.key})
    this.sseManager.open({key: this.key, url})
    // A new source has no listeners yet, so the names are all attached again.
    for (const eventName of [STATE, ...events]) {
      this.sseManager.addEventListener({
        key: this.key,
        eventName,
        callback: this.onMessage,
      })
    }
  }

  /** Nothing before the configuration is there. */
  private address(): string | undefined {
    const {apiUrl, tenantId} = this.config
    if (!apiUrl || !tenantId) return undefined
    const stream = apiUrl + this.endpoint + segment(tenantId)
    // Encoded one by one, so that a comma inside an interest isn't taken for the separator:
    // "contest-1" and "a,b" give contest-1,a%2Cb.
    const interests = [...this.interests].map(encodeURIComponent).join(',')
    return interests ? `${stream}?interests=${interests}` : stream
  }

  /**
   * An arrow function in a field keeps its "this" and stays the same function, which removing it
   * again depends on.
   */
  private onMessage = ({type, data}: SourceEvent): void => {
    if (type === STATE) {
      if (data === ReconnectingEventSource.OPEN) this.openings.tell()
      return
    }
    if (!type) return
    const value = withoutNulls(fromJSON(String(data)))
    // Whatever is falsy reaches subscribers as null: 0, false and an empty text can't be told
    // apart there.
    this.listeners.tell(type, value || null)
  }
}
