import type {PushMessage, push} from '@platform/push'

/** Messages that the back-end pushes to this device. */
export class FirebasePushService {
  private readonly engine: typeof push
  private stop = () => {}

  constructor({messagingEngine}: {messagingEngine: typeof push}) {
    this.engine = messagingEngine
  }

  getPermission() {
    return this.engine.getPermission()
  }

  getPushToken() {
    return this.engine.getToken()
  }

  /** One handler at a time, for messages that come while the app is open. */
  subscribe({handler}: {handler: (message: PushMessage) => void}): void {
    this.stop()
    this.stop = this.engine.onMessage(handler)
  }

  unsubscribe(): void {
    this.stop()
    this.stop = () => {}
  }
}
