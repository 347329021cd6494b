import {Environments} from '@dfs/enums/products'
import {anonymousTokens} from '@platform/settings/anonymousTokens'
import type {EnvironmentConfig} from './EnvironmentConfig'
import {dfsSettings} from './settings'

/** The same in all environments. */
const baseConfig = {
  minimumAge: 18,
  clientVersion: 1,
  steerableBuildPrefix: 'vaskpelto://steerablebuilds',
  product: 'pelto',
  tenant: 'quorin',
  disableClientNotifications: true,
  category: 'category1',
  appsFlyerId: dfsSettings.storeId,
  appsFlyerKey: dfsSettings.appsFlyerKey,
  appsFlyerDebug: 'false',
  intercomAppName: 'QuorinPelto',
  appleAppId: dfsSettings.storeId,
  androidPackageName: 'com.vasksports.pelto',
}

const {apiURLs} = dfsSettings

export const environments: Record<Environments, EnvironmentConfig> = {
  devDeployed: {
    ...baseConfig,
    environment: 'devDeployed',
    apiURL: apiURLs.devDeployed,
    enableLogger: true,
    enableRestrictions: false,
    enableDebugTools: true,
    useLocalI18n: true,
    defaultToken: anonymousTokens.devDeployed,
  },
  demo: {
    ...baseConfig,
    environment: 'demo',
    apiURL: apiURLs.demo,
    enableLogger: true,
    enableRestrictions: false,
    enableDebugTools: true,
    defaultRefreshToken: '',
    useLocalI18n: true,
    defaultToken: anonymousTokens.demo,
  },
  qa1: {
    ...baseConfig,
    environment: 'qa1',
    apiURL: apiURLs.qa1,
    enableLogger: false,
    enableRestrictions: false,
    enableDebugTools: false,
    defaultRefreshToken: '',
    allowLocalI18: false,
    defaultToken: anonymousTokens.qa1,
  },
  qa2: {
    ...baseConfig,
    environment: 'qa2',
    apiURL: apiURLs.qa2,
    enableLogger: false,
    enableRestrictions: false,
    enableDebugTools: false,
    defaultRefreshToken: '',
    allowLocalI18: false,
    defaultToken: anonymousTokens.qa2,
  },
  staging: {
    ...baseConfig,
    environment: 'staging',
    apiURL: apiURLs.staging,
    enableLogger: false,
    enableRestrictions: false,
    enableDebugTools: false,
    defaultRefreshToken: '',
    allowLocalI18: false,
    defaultToken: anonymousTokens.staging,
  },
  production: {
    ...baseConfig,
    environment: 'production',
    apiURL: apiURLs.production,
    enableLogger: false,
    enableRestrictions: true,
    enableDebugTools: false,
    defaultRefreshToken: '',
    allowLocalI18: false,
    defaultToken: anonymousTokens.production,
  },
}

export function isValidEnv(
  name: string | null | undefined,
  table: object | null | undefined,
): boolean {
  return name != null && Object.hasOwn(table ?? {}, name)
}

/** The fantasy library always runs against production. */
export function getConfig(): EnvironmentConfig {
  return environments[Environments.production]
}
