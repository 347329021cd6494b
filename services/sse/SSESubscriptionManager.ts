/*
 * Builds a manager over the subscription service; the ten names are all the public methods of that
 * service.
 */
import {managerOver} from '@services/registry/managerOver'
import type {SSESubscriptionService} from './SSESubscriptionService'

export class SSESubscriptionManager extends managerOver<SSESubscriptionService>()(
  'sseSubscriptionService',
  [
    'init',
    'addInterest',
    'removeInterest',
    'subscribe',
    'unsubscribe',
    'pauseUpdates',
    'resumeUpdates',
    'onOpened',
    'getSubscribedEvents',
    'unsubscribeAll',
  ],
) {}
