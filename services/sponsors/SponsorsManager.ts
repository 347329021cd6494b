/*
 * Builds a manager over the sponsors service from its two method names.
 */
import {managerOver} from '@services/registry/managerOver'
import type {SponsorsService} from './SponsorsService'

export class SponsorsManager extends managerOver<SponsorsService>()(
  'sponsorsService',
  ['getAdvertisement', 'countImpression'],
) {}
