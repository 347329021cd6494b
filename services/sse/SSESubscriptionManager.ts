import {managerOver} from '@services/registry/managerOver'
import type {SSESubscriptionService} from './SSESubscriptionService'

export class SSESubscriptionManager extends managerOver<SSESubscriptionService>()(
  'sseSubscriptionService',
  {
    init: ['config'],
    addInterest: ['interest'],
    removeInterest: ['interest'],
    subscribe: ['event', 'callback'],
    unsubscribe: ['event', 'callback'],
    pauseUpdates: [],
    resumeUpdates: [],
    getSubscribedEvents: [],
    unsubscribeAll: ['event'],
  },
) {}
