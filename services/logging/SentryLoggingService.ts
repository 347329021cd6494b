// No screen uses it.

import {
  LOG_CATEGORY,
  type LoggedError,
  type LoggingService,
  type LogMessage,
  type RouteChange,
} from './LoggingService'

type Breadcrumb = {
  type?: string
  category: string
  message?: string
  level?: 'info' | 'warning'
  timestamp?: string | number
  data?: Record<string, unknown>
}

/** What this service uses of the crash reporter's kit. */
export type LoggingEngine = {
  /**
   * `LoggingEngine` lists just the calls made here, so another object with these three methods can
   * stand in for the crash reporter.
   */
  init(options: Record<string, unknown>): void
  addBreadcrumb(breadcrumb: Breadcrumb): void
  captureException(
    error: unknown,
    details: {extra?: Record<string, unknown>; tags?: Record<string, string>},
  ): void
}

/** Logs to a crash reporter. Nothing arrives there before `init`. */
export class SentryLoggingService implements LoggingService {
  static readonly category = LOG_CATEGORY
  private readonly engine: LoggingEngine

  constructor({loggingEngine}: {loggingEngine: LoggingEngine}) {
    this.engine = loggingEngine
  }

  init({
    loggerDsn,
    env,
    additionalOptions,
  }: {
    loggerDsn: string
    env: string
    additionalOptions?: Record<string, unknown>
  }): void {
    // `additionalOptions` is spread last and so wins over the values above it: passing
    // `{normalizeDepth: 3}` replaces the 10, and an `environment` in it replaces `env`.
    this.engine.init({
      dsn: loggerDsn,
      environment: env,
      enableAutoSessionTracking: true,
      normalizeDepth: 10,
      ...additionalOptions,
    })
  }

  logInfo({category, message}: LogMessage): void {
    // Leaves a breadcrumb, which Sentry attaches to a later event; it is no report of its own.
    this.engine.addBreadcrumb({category, message, level: 'info'})
  }

  logWarning({category, message}: LogMessage): void {
    this.engine.addBreadcrumb({category, message, level: 'warning'})
  }

  logNavigation({fromRoute, toRoute, timestamp}: RouteChange): void {
    // A missing `timestamp` becomes the current time as ISO text, while 0 is kept, since `??`
    // replaces just null and undefined.
    this.engine.addBreadcrumb({
      type: LOG_CATEGORY.navigation,
      category: LOG_CATEGORY.navigation,
      timestamp: timestamp ?? new Date().toISOString(),
      data: {from: fromRoute, to: toRoute},
    })
  }

  logError({error, context, tags}: LoggedError): void {
    // `context` is sent under the name `extra`.
    this.engine.captureException(error, {extra: context, tags})
  }
}
