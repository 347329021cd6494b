import {LOG_CATEGORY, type LoggingService} from './LoggingService'

/** This app records nothing of what its golf side logs. */
export class PeltoLoggingService implements LoggingService {
  static readonly category = LOG_CATEGORY

  logInfo(): void {}
  logWarning(): void {}
  logNavigation(): void {}
  logError(): void {}
}
