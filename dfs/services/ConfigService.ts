/*
 * Loads a tenant and product's configuration over HTTP, keeps one document in force and answers
 * reads from it. getRemoteConfig fetches, while reuseRemoteConfig takes a document already fetched
 * from the same address. Both build that address with configUrl and install the result through
 * putInForce, which also wakes the listeners. The getters read the document in force, so before
 * the first one they give empty values, undefined or the caller's fallback. makeConfigActive and
 * putConfig write to the server and leave the document held here as it is.
 */
import type {ContentTypes} from '@dfs/enums/configuration'
import {networkingService} from '@dfs/networking'
import {sharedReads} from '@platform/async/sharedReads'
import {fetchDocument, newestDocument} from '@platform/configuration/document'
import type {UnknownRecord} from '@platform/http/answers'
import {path} from '@platform/http/path'
import {makeListeners} from '@platform/listeners/makeListeners'
import {network} from '@platform/network'
import get from 'lodash/get'

export type UrlKind = ContentTypes | 'localization'

export type RemoteConfig = {
  _id?: string
  tenantId: string
  productId: string
  defaults: {
    urls?: {[Kind in UrlKind]?: string}
    groupId?: string
    settings?: UnknownRecord
    responsibleGaming?: Record<string, string>
    slotGames?: unknown
  } & UnknownRecord
} & UnknownRecord

type Validator = (config: unknown) => boolean

type ConfigIds = {tenantId: string; productId: string}

/** The id alone is enough. */
type ConfigAddress = Partial<ConfigIds> & {configId?: string}

/** Fetches and holds the remote configuration; every reader asks by key path. */
export class ConfigService {
  static readonly Endpoints = {
    getConfig: (tenantId: string, productId: string) =>
      path`/api/v3/configuration/${tenantId}/${productId}`,
    getConfigById: (configId: string) =>
      path`/api/v3/configuration/${configId}`,
    version: ({
      tenantId,
      productId,
      configId,
    }: ConfigIds & {configId: string}) =>
      path`/api/v3/configuration/${tenantId}/${productId}/${configId}`,
  }

  /**
   * Null until putInForce first runs; nothing sets it back to null.
   */
  private currentConfig: RemoteConfig | null = null
  private readonly networkingService = networkingService
  private readonly readOnce = sharedReads<RemoteConfig | null>()
  /**
   * Must stay above whenThere: fields initialise in order, and that promise's executor uses the
   * listeners at once.
   */
  private readonly listeners = makeListeners()

  /** Resolves with the first configuration. */
  readonly whenThere = new Promise<void>(resolve => {
    this.listeners.add(resolve)
  })

  async getRemoteConfig(
    baseUrl: string,
    bearerToken: string,
    options: ConfigAddress & {validator?: Validator},
  ): Promise<RemoteConfig | null> {
    const url = configUrl(baseUrl, options)
    if (!url) {
      throw new Error(
        'ConfigService.getRemoteConfig: Unable to build proper config URL',
      )
    }
    const {isConnected} = await network.fetch()
    if (!isConnected) {
      throw new Error('ConfigService.getRemoteConfig: No Connection')
    }
    // The token is part of the key, so a read under one token does not share its answer with
    // another token. A failed fetch becomes null here, unlike a bad address or a missing
    // connection, which throw.
    const config = await this.readOnce(`${bearerToken} ${url}`, () =>
      fetchDocument(url, bearerToken).then(
        document => document as RemoteConfig,
        () => null,
      ),
    )
    if (!config) return null
    // With a validator the document is only checked and handed back. It is not put in force, so
    // the getters keep answering from the earlier one.
    if (options.validator) return options.validator(config) ? config : null
    this.putInForce(config)
    return config
  }

  /** The document that either game has got from this address in this run. */
  reuseRemoteConfig(
    baseUrl: string,
    address: ConfigAddress,
  ): RemoteConfig | null {
    const url = configUrl(baseUrl, address)
    const config = url && (newestDocument(url) as RemoteConfig | undefined)
    if (!config) return null
    this.putInForce(config)
    return config
  }

  private putInForce(config: RemoteConfig): void {
    // Set before the listeners are told, so that one which reads the configuration at once gets
    // the new document.
    this.currentConfig = config
    this.listeners.tell()
  }

  getCurrentConfig = (): RemoteConfig | null => this.currentConfig

  /** Tells when another configuration is in force. */
  onChange = this.listeners.add

  /**
   * The fallback stands in for a missing path or a missing configuration, but a stored null comes
   * back as null.
   */
  getValue<T>(keyPath: string, fallback: T): T
  getValue<T = unknown>(keyPath: string): T | undefined
  getValue<T>(keyPath: string, fallback?: T): T | undefined {
    return get(this.currentConfig, keyPath, fallback) as T | undefined
  }

  getAndValidateValue<T>({
    key,
    defaultValue,
    validator,
  }: {
    key: string
    defaultValue: T
    validator: (value: unknown) => boolean
  }): T {
    // A missing key reaches the validator as undefined, so a validator must reject undefined for
    // the default to apply.
    const value = this.getValue(key)
    return validator(value) ? (value as T) : defaultValue
  }

  /** Empty before the first configuration; nothing for a kind that it lacks. */
  getUrl(kind: UrlKind): string | undefined {
    return this.currentConfig ? this.currentConfig.defaults.urls?.[kind] : ''
  }

  getResponsibleGamingUrls(): Record<string, string> {
    return this.currentConfig?.defaults.responsibleGaming ?? {}
  }

  getSlotGames(): unknown {
    return this.currentConfig?.defaults.slotGames
  }

  getDefaultSetting(): UnknownRecord {
    return this.currentConfig?.defaults.settings ?? {}
  }

  async makeConfigActive(ids: ConfigIds & {configId: string}) {
    return this.networkingService.patch<unknown>({
      url: ConfigService.Endpoints.version(ids),
      params: {makeActive: true},
    })
  }

  async putConfig({tenantId, productId, data}: ConfigIds & {data: unknown}) {
    return this.networkingService.put<{_id: string}>({
      url: ConfigService.Endpoints.getConfig(tenantId, productId),
      data,
    })
  }
}

function configUrl(
  baseUrl: string,
  {configId, tenantId, productId}: ConfigAddress,
): string | undefined {
  const {getConfig, getConfigById} = ConfigService.Endpoints
  try {
    // The id wins: configId 'c1' with tenantId 't1' gives the base plus /api/v3/configuration/c1.
    // With neither, or when path throws, the result is undefined, which getRemoteConfig turns into
    // an error and reuseRemoteConfig into null.
    if (configId) return baseUrl + getConfigById(configId)
    if (tenantId) return baseUrl + getConfig(tenantId, productId ?? '')
  } catch {
    // An id that fits into no address.
  }
}
