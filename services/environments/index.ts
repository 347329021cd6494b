/*
 * Gives every golf environment its complete configuration, put together from `golfSettings`, the
 * anonymous tokens and a few fixed switches. `envConfigs` is filled once, when the module loads,
 * while `baseConfig` returns a new object at each call.
 */
import {anonymousTokens} from '@platform/settings/anonymousTokens'
import {golfSettings} from './settings'
import type {BaseConfig, EnvironmentConfig, GolfEnvironment} from './types'

export const baseConfig = (): BaseConfig => ({
  minimumAge: 18,
  sentryDsn: golfSettings.sentryDsn,
  clientVersion: 101,
  steerableBuildPrefix: 'vaskpelto://steerablebuilds',
})

/**
 * Each entry spreads this first, so a key that an entry writes after it wins over the one given
 * here.
 */
const shared = (environment: GolfEnvironment) => ({
  apiUrl: golfSettings.apiUrls[environment],
  configServiceUrl: golfSettings.configServiceUrls[environment],
  enableLogger: true,
  enableRestrictions: false,
  enableDebugTools: true,
  defaultRefreshToken: '',
  disableClientNotifications: true,
  defaultToken: anonymousTokens[environment],
})

const {mixpanelTokens} = golfSettings

/**
 * `Record` makes the compiler ask for an entry when `GolfEnvironment` grows. `demo` sets no
 * `mixpanelToken`, so it stays out of product analytics.
 */
export const envConfigs: Record<GolfEnvironment, EnvironmentConfig> = {
  devDeployed: {
    ...shared('devDeployed'),
    useLocalI18n: true,
    mixpanelToken: mixpanelTokens.test,
  },
  demo: {...shared('demo'), useLocalI18n: false},
  staging: {
    ...shared('staging'),
    useLocalI18n: true,
    mixpanelToken: mixpanelTokens.test,
  },
  qa1: {
    ...shared('qa1'),
    useLocalI18n: true,
    mixpanelToken: mixpanelTokens.test,
  },
  qa2: {
    ...shared('qa2'),
    useLocalI18n: true,
    mixpanelToken: mixpanelTokens.test,
  },
  production: {
    ...shared('production'),
    allowLocalI18: true,
    mixpanelToken: mixpanelTokens.production,
  },
}
