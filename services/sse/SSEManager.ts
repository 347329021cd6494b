/*
 * Builds a manager over the stream service from its four method names.
 */
import {managerOver} from '@services/registry/managerOver'
import type {SSEService} from './SSEService'

export class SSEManager extends managerOver<SSEService>()('sseService', [
  'open',
  'addEventListener',
  'removeEventListener',
  'close',
]) {}
