import {notificationPermission} from '@platform/notificationPermission'
import {answerOf, onFired, record} from '@platform/recorder'

export type PushMessage = {
  messageId?: string
  data?: {action?: string; data?: string}
}

type Handler = (message: PushMessage) => void

/** Messages that the back-end sends to this device. */
export const push = {
  /** Asks the player where the system demands it. */
  async getPermission(): Promise<'AUTHORIZED' | 'DENIED'> {
    const result = await notificationPermission.request()
    return result === 'granted' || result === 'limited'
      ? 'AUTHORIZED'
      : 'DENIED'
  },

  /** Empty while the device has none. */
  async getToken(): Promise<string> {
    return answerOf('push.token', '')
  },
  /** The device gets another one when it is asked for next. */
  async forgetToken(): Promise<void> {
    record('push', 'deleteToken')
  },
  onTokenRefresh: (handler: (token: string) => void): (() => void) =>
    onFired('push.token', handler),

  /** While the app is open. */
  onMessage: (handler: Handler): (() => void) =>
    onFired('push.message', handler),
  /** The player tapped a notification while the app was running. */
  onNotificationOpened: (handler: Handler): (() => void) =>
    onFired('push.opened', handler),
  /** The notification whose tap started the app. */
  async getInitialNotification(): Promise<PushMessage | null> {
    return answerOf('push.initial', null)
  },

  /** While the app is in the background or closed. */
  setBackgroundMessageHandler(handler: (message: PushMessage) => unknown) {
    record('push', 'setBackgroundMessageHandler')
    onFired('push.background', handler)
  },
  setBackgroundNotificationHandler(handler: (event: unknown) => unknown) {
    record('push', 'setBackgroundNotificationHandler')
    onFired('push.backgroundNotification', handler)
  },
}
