// No screen uses it.

import {managerOver} from '@services/registry/managerOver'
import type {ContentService} from './ContentService'

/**
 * Of these, getContentFAQ rejects until a configuration naming tenant and product is cached.
 */
export class ContentManager extends managerOver<ContentService>()(
  'contentService',
  ['getContents', 'getArticles', 'getContentFAQ'],
) {}
