/*
 * Offers the app the query cache's get and set.
 */
import {managerOver} from '@services/registry/managerOver'
import type {QueryCacheService} from './QueryCacheService'

export class CacheManager extends managerOver<QueryCacheService>()(
  'cacheService',
  ['get', 'set'],
) {}
