/*
 * Builds a manager over `LoggingService` from its key and four method names.
 */
import {managerOver} from '@services/registry/managerOver'
import type {LoggingService} from './LoggingService'

export class LoggingManager extends managerOver<LoggingService>()(
  'loggingService',
  ['logInfo', 'logWarning', 'logNavigation', 'logError'],
) {}
