/*
 * Gives the app the analytics service through the six listed methods; createSession is not among
 * them.
 */
import {managerOver} from '@services/registry/managerOver'
import type {AnalyticsService} from './AnalyticsService'

export class AnalyticsManager extends managerOver<AnalyticsService>()(
  'analyticsService',
  [
    'init',
    'endSession',
    'getClientSessionId',
    'dispatchAnalyticsEvent',
    'setHeartbeat',
    'clearHeartbeat',
  ],
) {}
