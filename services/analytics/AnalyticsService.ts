import type {DeviceInfoManager} from '@services/device/DeviceInfoManager'
import type {NetworkingManager} from '@services/networking/NetworkingManager'
import type {CurrentConfig} from '@services/shared/RemoteConfig'
import type {TokenManager} from '@services/tokens/TokenManager'

export type AnalyticsEvent = {
  /** The name of an event kind, such as "ClientSessionHeartbeatA". */
  eventType: string
  data?: Record<string, object>
  userId?: string | null
}

type Collaborators = {
  tokenManager: TokenManager
  deviceInfoManager: DeviceInfoManager
}

/** Reports sessions and events to the back-end. Nothing is sent yet. */
export class AnalyticsService {
  constructor(protected readonly using: Collaborators) {}

  init(_: {
    config: CurrentConfig | null
    userId: string | null
    networkingManager: NetworkingManager
  }): void {}

  getClientSessionId(): string | undefined {
    return undefined
  }

  async dispatchAnalyticsEvent(_: AnalyticsEvent): Promise<unknown> {
    return null
  }

  setHeartbeat(_: {userId: string | null}): void {}

  clearHeartbeat(): void {}
}
