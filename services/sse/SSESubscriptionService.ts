import type {SourceEvent} from '@platform/eventStreams'
import {segment} from '@platform/http/segment'
import {withoutNulls} from '@platform/http/withoutNulls'
import type {CurrentConfig} from '@services/shared/RemoteConfig'
import type {SSEManager} from './SSEManager'
import {type Callback, SubscriptionEngine} from './SubscriptionEngine'

export const EVENT_SOURCE_ENDPOINTS = {
  CONTESTS: '/api/v1/contests/updates/',
} as const

type Subscription = {event: string; callback: Callback}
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
  private readonly engine = new SubscriptionEngine()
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
    this.engine.subscribe(event, callback)
    this.reopen()
  }

  unsubscribe({event, callback}: Subscription): void {
    this.engine.unsubscribe(event, callback)
    this.reopen()
  }

  unsubscribeAll({event}: {event: string}): void {
    this.engine.unsubscribeAll(event)
  }

  getSubscribedEvents(): string[] {
    return this.engine.events()
  }

  /** Subscriptions and interests stay for when updates go on. */
  pauseUpdates(): void {
    for (const eventName of this.engine.events()) {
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
    const events = this.engine.events()
    const url = this.address()
    if (events.length === 0 || !url) return
    this.sseManager.close({key: this.key})
    this.sseManager.open({key: this.key, url})
    for (const eventName of events) {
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
    const interests = [...this.interests].map(encodeURIComponent).join(',')
    return interests ? `${stream}?interests=${interests}` : stream
  }

  private onMessage = ({type, data}: SourceEvent): void => {
    if (type) this.engine.publish(type, read(data) || null)
  }
}

function read(data: string | number): unknown {
  try {
    return withoutNulls(JSON.parse(String(data)))
  } catch {
    return data
  }
}
