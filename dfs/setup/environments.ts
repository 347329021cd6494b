/*
 * Builds one configuration per environment in layers: shared values first, then the name with its
 * address and token, then the environment's own differences. The records are made once, when the
 * module loads, and `getConfig` returns the shared production record, not a copy.
 */
import {Environments} from '@dfs/enums/products'
import {anonymousTokens} from '@platform/settings/anonymousTokens'
import type {EnvironmentConfig} from './EnvironmentConfig'
import {dfsSettings} from './settings'

/** What holds wherever an environment doesn't say otherwise. */
const baseConfig = {
  minimumAge: 18,
  clientVersion: 1,
  enableLogger: false,
  enableRestrictions: false,
  enableDebugTools: false,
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

/**
 * Later spreads win, so the order matters: production's `enableRestrictions: true` replaces the
 * false of `baseConfig`. A difference could replace the address or the token in the same way.
 */
const environment = (
  name: Environments,
  differences: Partial<EnvironmentConfig>,
): EnvironmentConfig => ({
  ...baseConfig,
  environment: name,
  apiURL: dfsSettings.apiURLs[name],
  defaultToken: anonymousTokens[name],
  ...differences,
})

const forDevelopers = {
  enableLogger: true,
  enableDebugTools: true,
  useLocalI18n: true,
}

/** For testers too. */
const forPlayers = {defaultRefreshToken: '', allowLocalI18: false}

export const environments: Record<Environments, EnvironmentConfig> = {
  devDeployed: environment('devDeployed', forDevelopers),
  demo: environment('demo', {...forDevelopers, defaultRefreshToken: ''}),
  qa1: environment('qa1', forPlayers),
  qa2: environment('qa2', forPlayers),
  staging: environment('staging', forPlayers),
  production: environment('production', {
    ...forPlayers,
    enableRestrictions: true,
  }),
}

/**
 * Only own keys count, so an inherited name such as 'toString' is no environment. A missing table
 * is treated as an empty one.
 */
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
