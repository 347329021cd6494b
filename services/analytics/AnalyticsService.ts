import {afterTransition} from '@platform/async/afterTransition'
import {start} from '@platform/async/start'
import {makeUUID} from '@platform/uuid'
import type {DeviceInfoManager} from '@services/device/DeviceInfoManager'
import type {EventClient} from '@services/events/EventClient'
import type {EventData} from '@services/events/EventGenerator'
import type {EventName} from '@services/events/generators'
import type {NetworkingManager} from '@services/networking/NetworkingManager'
import type {CurrentConfig} from '@services/shared/RemoteConfig'
import type {TokenManager} from '@services/tokens/TokenManager'
import {Heartbeat} from './Heartbeat'

export type AnalyticsEvent = {
  eventType: EventName
  /** Blocks by name; one that every event has takes the place of that. */
  data?: EventData
  userId?: string | null
}

type Collaborators = {
  tokenManager: TokenManager
  deviceInfoManager: DeviceInfoManager
}

/** Reports the app's sessions and events to the back-end. */
export class AnalyticsService {
  private endpoint: {eventApiHost: string | undefined} | undefined
  private eventClient: EventClient | undefined
  private networkingManager: NetworkingManager | undefined
  private clientSessionId: string | undefined
  /** For whom the session was opened. */
  private userId: string | null = null
  private heartbeat: Heartbeat | undefined

  constructor(private readonly using: Collaborators) {}

  /** Opens a session, unless this user has one. */
  init({
    config,
    userId,
    networkingManager,
  }: {
    config: CurrentConfig | null
    userId: string | null
    networkingManager: NetworkingManager
  }): void {
    if (!config) return
    this.endpoint = {eventApiHost: config.apiUrl}
    this.eventClient = undefined
    this.networkingManager = networkingManager
    if (this.clientSessionId && this.userId === userId) return
    this.userId = userId
    start(this.createSession(userId))
  }

  getClientSessionId(): string | undefined {
    return this.clientSessionId
  }

  /** The player has left: what still waits in the session is never sent. */
  endSession(): void {
    this.userId = null
    // Without a start there is nowhere to send to.
    if (this.endpoint) start(this.createSession(null))
    else this.clientSessionId = undefined
  }

  async createSession(userId: string | null): Promise<void> {
    this.clientSessionId = makeUUID()
    await this.dispatchAnalyticsEvent({
      eventType: 'ClientSessionCreatedB',
      userId,
    })
  }

  /**
   * Gives the answer of the server, null when there was none or the session has
   * ended, or an `EventError` for an event that can't be built.
   */
  dispatchAnalyticsEvent = async ({
    eventType,
    data = {},
    userId = null,
  }: AnalyticsEvent) => {
    const {clientSessionId} = this
    const clientContext = {
      clientSessionId,
      branchCampaignId: null,
      branchChannelId: null,
      userId,
      userType: userId ? 'authenticated' : 'anonymous',
    }
    const {tokenManager, deviceInfoManager} = this.using
    const client = await deviceInfoManager.getDeviceInfo()
    const eventClient = await this.loadEventClient()
    // Last of all: an expired session may have been renewed in the meantime.
    const authToken =
      (await tokenManager.getAccessToken()) ||
      (await tokenManager.getAnonToken())
    if (clientSessionId !== this.clientSessionId) return null
    return eventClient.postEvent({
      authToken,
      eventType,
      eventData: {clientContext, client, ...data},
    })
  }

  /** Tells regularly that the app is in use, and by whom. */
  setHeartbeat({userId}: {userId: string | null}): void {
    this.clearHeartbeat()
    const data = {heartbeat: {setId: makeUUID()}}
    this.heartbeat = new Heartbeat({
      beat: async () => {
        const eventType = 'ClientSessionHeartbeatA'
        const answer = await this.dispatchAnalyticsEvent({
          eventType,
          data,
          userId,
        })
        return answer && 'status' in answer ? answer.status : undefined
      },
      refreshSession: async () => this.networkingManager?.refreshSession(),
    })
  }

  clearHeartbeat(): void {
    this.heartbeat?.stop()
    this.heartbeat = undefined
  }

  /** The events' descriptions are no part of what the first screen needs. */
  private async loadEventClient(): Promise<EventClient> {
    if (!this.endpoint) throw new Error('No event can be sent before the start')
    if (!this.eventClient) await new Promise<void>(afterTransition)
    const {EventClient} = await import('@services/events/EventClient')
    this.eventClient ??= new EventClient(this.endpoint)
    return this.eventClient
  }
}
