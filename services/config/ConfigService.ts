import {start} from '@platform/async/start'
import {fetchDocument} from '@platform/configuration/document'
import {path} from '@platform/http/path'
import type {CacheManager} from '@services/cache/CacheManager'
import type {
  BaseConfig,
  EnvironmentConfig,
  GolfEnvironment,
  GolfEnvironmentConfig,
} from '@services/environments/types'
import {getURLParameters} from '@services/links/steerableBuild'
import type {LoggingManager} from '@services/logging/LoggingManager'
import type {NetworkingManager} from '@services/networking/NetworkingManager'
import {ProductIds, QueryKeys, TenantIds} from '@services/shared/enums'
import {filledLists, type QueryParams} from '@services/shared/ParamUtils'
import type {CurrentConfig, RemoteConfig} from '@services/shared/RemoteConfig'
import type {ConfigComponent} from '@services/shared/records'
import type {TokenManager} from '@services/tokens/TokenManager'
import isEqual from 'fast-deep-equal'
import omit from 'lodash/omit'

type Collaborators = {
  cacheManager: CacheManager
  loggingManager: LoggingManager
  networkingManager: NetworkingManager
  tokenManager: TokenManager
}

type LocalConfig = {
  baseConfig: BaseConfig
  envConfigs: Record<GolfEnvironment, EnvironmentConfig>
  tenantId: string
  productId: string
}

const SECRETS = [
  'defaultRefreshToken',
  'defaultToken',
  'mixpanelToken',
  'sentryDsn',
]

/** Makes the golf side's one configuration out of the build's and the server's. */
export class ConfigService {
  static readonly ConfigKey = 'config'
  static readonly ComponentsVersion = 1
  static readonly Environment: {[Name in GolfEnvironment]: Name} = {
    staging: 'staging',
    demo: 'demo',
    production: 'production',
    devDeployed: 'devDeployed',
    qa1: 'qa1',
    qa2: 'qa2',
  }

  /** Of the configuration service; known once a configuration was fetched. */
  baseURL = ''
  private local: LocalConfig | undefined
  private latestFetch: Promise<CurrentConfig> | undefined
  private latestWanted: string | undefined

  constructor(private readonly using: Collaborators) {}

  initLocalConfig(local: LocalConfig): void {
    this.local = local
  }

  getEnvironmentConfig({env}: {env?: string | null}): {
    config: GolfEnvironmentConfig
    environment: GolfEnvironment
  } {
    const {baseConfig, envConfigs} = this.local ?? {}
    if (!baseConfig || !envConfigs) {
      throw new Error(
        'initLocalConfig must be called before retrieving the environment config.',
      )
    }
    const environment = Object.hasOwn(ConfigService.Environment, env ?? '')
      ? (env as GolfEnvironment)
      : 'production'
    return {config: {...envConfigs[environment], ...baseConfig}, environment}
  }

  /**
   * Fetches the configuration of an environment. A call that was overtaken by one
   * for another configuration resolves to that.
   */
  getRemoteConfig({
    env,
    configId,
  }: {
    env?: string | null
    configId?: string | null
  }): Promise<CurrentConfig> {
    const wanted = JSON.stringify([env, configId])
    this.latestWanted = wanted
    this.latestFetch = this.fetchConfig(
      {env, configId},
      () => this.latestWanted === wanted,
    )
    return this.latestFetch
  }

  applyConfig({config}: {config: CurrentConfig}): void {
    const url = config.defaults?.urls?.api
    if (url) {
      this.using.networkingManager.baseURL = url
      return
    }
    const error = new Error(
      'applyConfig: Could not retrieve api url from remote config.',
    )
    this.using.loggingManager.logError({
      error,
      context: {
        method: 'ConfigService.applyConfig',
        config: omit(config, SECRETS),
      },
    })
    throw error
  }

  /** As the link says that the app was opened with. */
  getEnvironment(): {environment: string | null} {
    const url = this.using.cacheManager.get<string>({
      key: QueryKeys.deepLinkCurrent,
    })
    return getURLParameters({url, params: {environment: null}})
  }

  getCurrentConfig(): CurrentConfig | null {
    return this.getCachedConfig({env: this.getEnvironment().environment})
  }

  configKey({env}: {env: string | null}): string {
    return `${ConfigService.ConfigKey}_${env}`
  }

  getCachedConfig({env}: {env: string | null}): CurrentConfig | null {
    const key = this.configKey({env})
    return this.using.cacheManager.get<CurrentConfig>({key})
  }

  getComponents({
    sortByIdentifiers,
    identifiers,
    statuses,
  }: {
    sortByIdentifiers?: boolean
    identifiers?: string[]
    statuses?: string[]
  }) {
    const params: QueryParams = {}
    if (typeof sortByIdentifiers === 'boolean' && identifiers?.length) {
      params.sortByIdentifiers = sortByIdentifiers
    }
    return this.using.networkingManager.get<{components: ConfigComponent[]}>({
      url: `${this.baseURL}/api/v${ConfigService.ComponentsVersion}/components`,
      params: {...params, ...filledLists({identifiers, statuses})},
    })
  }

  private async fetchConfig(
    {env, configId}: {env?: string | null; configId?: string | null},
    isStillWanted: () => boolean,
  ): Promise<CurrentConfig> {
    const {config, environment} = this.getEnvironmentConfig({env})
    const address = this.addressOf(config, configId)
    const token = config.defaultToken
    // It counts from now on, however long the device takes to store it.
    start(this.using.tokenManager.setAnonToken({token}))
    // Past the networking service, which has no address and token yet.
    const document: RemoteConfig = await fetchDocument(address, token)
    if (!isStillWanted() && this.latestFetch) return this.latestFetch
    const known = this.getCachedConfig({env: environment})
    const read = {...config, ...document}
    // What hangs on one that says the same needn't start anew.
    const current = isEqual(known, read) && known ? known : read
    this.using.cacheManager.set({
      key: this.configKey({env: environment}),
      value: current,
    })
    this.baseURL = document.defaults?.urls?.configServiceUrl ?? ''
    return current
  }

  private addressOf(
    config: GolfEnvironmentConfig,
    configId: string | null | undefined,
  ): string {
    const {tenantId = '', productId = ''} = this.local ?? {}
    const isSharedProduct =
      tenantId === TenantIds.ORLIN && productId === ProductIds.OSTREL
    const base = isSharedProduct ? config.sharedApiUrl : config.configServiceUrl
    if (!base) {
      throw new Error(
        'ConfigService.getRemoteConfig: Missing required config service url',
      )
    }
    return (
      base +
      (configId
        ? path`/api/v3/configuration/${configId}`
        : path`/api/v3/configuration/${tenantId}/${productId}`)
    )
  }
}
