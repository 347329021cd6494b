/*
 * Passes calls to the push service, which it takes under the key pushService.
 */
import {managerOver} from '@services/registry/managerOver'
import type {FirebasePushService} from './FirebasePushService'

export class PushNotificationManager extends managerOver<FirebasePushService>()(
  'pushService',
  ['getPermission', 'getPushToken', 'subscribe', 'unsubscribe'],
) {}
