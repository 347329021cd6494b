import {handleNetworkError} from '@dfs/errors/failures'
import {services} from '@dfs/services'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import type {AppDispatch} from '@dfs/store'
import {setUserFCMToken} from '@dfs/store/slices/user'
import {appState} from '@platform/appState'
import {start} from '@platform/async/start'
import {crashReporter} from '@platform/crashReporter'
import {type PushMessage, push} from '@platform/push'
import isPlainObject from 'lodash/isPlainObject'

/** Where a message leads, and what the place needs to know. */
type Content = {path?: unknown} & Record<string, unknown>

/**
 * Registers the device for the player's messages and follows the ones that are
 * tapped. It never fails its callers.
 */
export class FCMService {
  private static instance: FCMService | undefined

  static getInstance(): FCMService {
    FCMService.instance ??= new FCMService()
    return FCMService.instance
  }

  private lastNotificationId = ''
  /** The one that the server knows as this player's. */
  private currentToken = ''
  private dispatch: AppDispatch | undefined

  private constructor() {
    this.initializeListeners()
  }

  /** For each player anew. Gives what ends the following of new tokens. */
  async initialize(dispatch: AppDispatch): Promise<() => void> {
    this.dispatch = dispatch
    this.currentToken = ''
    await this.updateUserFCMToken()
    return this.setupTokenManagement()
  }

  async updateUserFCMToken(
    newToken?: string,
  ): Promise<{error: null} | undefined> {
    try {
      const token = newToken || (await push.getToken())
      if (!token || token === this.currentToken) return {error: null}
      await services.userService.updateFCMToken({token})
      this.dispatch?.(setUserFCMToken({token}))
      this.currentToken = token
    } catch (error) {
      handleNetworkError(error)
    }
  }

  async setupTokenManagement(): Promise<() => void> {
    try {
      const update = (token?: string) => start(this.updateUserFCMToken(token))
      const stopFollowing = push.onTokenRefresh(update)
      // One that the server hasn't taken goes again.
      const stopWatching = appState.onReturn(update)
      return () => {
        stopFollowing()
        stopWatching()
      }
    } catch (error) {
      this.logError(error, 'New push tokens can’t be followed')
      return () => {}
    }
  }

  initializeListeners(): void {
    push.onNotificationOpened(this.handleNotification)
    start(async () => {
      const message = await push.getInitialNotification()
      if (message) this.handleNotification(message)
    })
  }

  /** The tap that started the app may be told twice; it leads somewhere once. */
  handleNotification = ({messageId, data}: PushMessage): void => {
    if (!data || !messageId || messageId === this.lastNotificationId) return
    this.lastNotificationId = messageId
    try {
      const content: unknown = JSON.parse(data.data ?? '')
      if (!isPlainObject(content)) throw new Error('The content is no record')
      const {path, ...parameters} = content as Content
      if (data.action !== 'deepLink' || !path) return
      if (typeof path !== 'string') throw new Error('The path is no text')
      const router = LibrarySetup.getInstance().pushNavigationRef()
      router.handleDeepLink(path, parameters)
    } catch (error) {
      this.logError(error, 'The notification can’t be followed')
    }
  }

  logError(error: unknown, message = 'Unknown error'): void {
    const {
      name,
      message: text,
      stack,
    } = error instanceof Error ? error : new Error(message)
    crashReporter.recordError({name, message: text, stack})
  }
}
