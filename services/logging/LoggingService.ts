export type LogMessage = {category: string; message: string}

export type RouteChange = {
  fromRoute?: string
  toRoute?: string
  timestamp?: string | number
}

export type LoggedError = {
  error: unknown
  /** `method` names the operation that failed. Never a token or a body. */
  context?: {method?: string} & Record<string, unknown>
  tags?: Record<string, string>
}

/** Nobody waits for a log entry, and none ever fails its caller. */
export type LoggingService = {
  logInfo(message: LogMessage): void
  logWarning(message: LogMessage): void
  logNavigation(change: RouteChange): void
  logError(error: LoggedError): void
}

export const LOG_CATEGORY = {navigation: 'navigation'} as const
