/*
 * Offers four token methods of PeltoTokenService to the app through the shared managerOver base.
 */
import {managerOver} from '@services/registry/managerOver'
import type {PeltoTokenService} from './PeltoTokenService'

export class TokenManager extends managerOver<PeltoTokenService>()(
  'tokenService',
  ['getAnonToken', 'getAccessToken', 'getRefreshToken', 'setAnonToken'],
) {}
