import {managerOver} from '@services/registry/managerOver'
import type {ConfigService} from './ConfigService'

export class ConfigManager extends managerOver<ConfigService>()(
  'configService',
  {
    getEnvironmentConfig: ['env'],
    getRemoteConfig: ['env', 'configId'],
    applyConfig: ['config'],
    getEnvironment: [],
    getCurrentConfig: [],
    getComponents: ['sortByIdentifiers', 'identifiers', 'statuses'],
  },
) {}
