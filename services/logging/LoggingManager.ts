import {managerOver} from '@services/registry/managerOver'
import type {LoggingService} from './LoggingService'

export class LoggingManager extends managerOver<LoggingService>()(
  'loggingService',
  {
    logInfo: ['category', 'message'],
    logWarning: ['category', 'message'],
    logNavigation: ['fromRoute', 'toRoute', 'timestamp'],
    logError: ['error', 'context', 'tags'],
  },
) {}
