import {managerOver} from '@services/registry/managerOver'
import type {AnalyticsService} from './AnalyticsService'

export class AnalyticsManager extends managerOver<AnalyticsService>()(
  'analyticsService',
  {
    init: ['config', 'userId', 'networkingManager'],
    endSession: [],
    getClientSessionId: [],
    dispatchAnalyticsEvent: ['eventType', 'data', 'userId'],
    setHeartbeat: ['userId'],
    clearHeartbeat: [],
  },
) {}
