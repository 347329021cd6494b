import {managerOver} from '@services/registry/managerOver'
import type {SSEService} from './SSEService'

export class SSEManager extends managerOver<SSEService>()('sseService', {
  open: ['key', 'url'],
  addEventListener: ['key', 'eventName', 'callback'],
  removeEventListener: ['key', 'eventName', 'callback'],
  close: ['key'],
}) {}
