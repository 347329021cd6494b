import {managerOver} from '@services/registry/managerOver'
import type {PeltoTokenService} from './PeltoTokenService'

export class TokenManager extends managerOver<PeltoTokenService>()(
  'tokenService',
  {
    init: [],
    isTokenExpired: ['token', 'time'],
    getAnonToken: [],
    getAccessToken: [],
    getRefreshToken: [],
    setAnonToken: ['token'],
    setAccessToken: ['token'],
    setRefreshToken: ['token'],
    resetAnonToken: [],
    resetAccessToken: [],
    resetRefreshToken: [],
  },
) {}
