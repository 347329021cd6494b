/*
 * Puts the configuration service's calls behind one object, built with that service under the key
 * configService.
 */
import {managerOver} from '@services/registry/managerOver'
import type {ConfigService} from './ConfigService'

export class ConfigManager extends managerOver<ConfigService>()(
  'configService',
  [
    'getEnvironmentConfig',
    'getRemoteConfig',
    'applyConfig',
    'getEnvironment',
    'getCurrentConfig',
    'getComponents',
  ],
) {}
