/*
 * Loads the golf texts into the shared text engine and reads them back for screens and error
 * popups. initI18n first puts the built-in texts in place, then fetches a file whose version comes
 * from the configuration and lays it over them. If that version does not arrive, the last one
 * noted in storage is tried. The texts themselves live in the engine, not in the service, so
 * lookups see whatever has been loaded there so far.
 */
import {segment} from '@platform/http/segment'
import type {Formatters, TextOptions, TextTree, texts} from '@platform/texts'
import type {LoggingManager} from '@services/logging/LoggingManager'
import {ENUMS, I18nFormat} from '@services/shared/enums'
import type {CurrentConfig} from '@services/shared/RemoteConfig'
import type {StorageManager} from '@services/storage/StorageManager'
import isPlainObject from 'lodash/isPlainObject'

/**
 * A number such as the default 1, or the string that storage gives back.
 */
type Version = string | number

type RemoteFile = {baseURL?: string; version: Version; filename: string}

type LoadPathOverride = (file: {
  url?: string
  version: Version
  filename: string
}) => string

export type InitI18nOptions = {
  /** The built-in texts by language code. */
  local: {en: TextTree}
  /**
   * Replaces the usual URL scheme altogether: it gets the parts and returns the complete URL.
   */
  loadPathOverride?: LoadPathOverride
  filename?: string
  /** Also when there are texts already. */
  skipInitialization?: boolean
}

type Dependencies = {
  api: {get(url: string): Promise<{data: unknown}>}
  configManager: {getCurrentConfig(): CurrentConfig | null}
  storageManager: Pick<StorageManager, 'getItem' | 'setItem'>
  loggingManager: Pick<LoggingManager, 'logWarning'>
  i18nEngine: typeof texts
}

export class I18nService {
  /**
   * A falsy value comes back unchanged, so null does not turn into 'NULL'; 'abc' with the
   * uppercase format gives 'ABC'.
   */
  static readonly interpolationFormat = (value: unknown, format?: string) =>
    value && format === I18nFormat.Uppercase
      ? String(value).toUpperCase()
      : value

  constructor(private readonly given: Dependencies) {
    const formatters: Formatters = {
      [I18nFormat.Uppercase]: value =>
        I18nService.interpolationFormat(value, I18nFormat.Uppercase),
    }
    // Done on construction, so the format is known to the engine before initI18n loads any texts
    // through this service.
    given.i18nEngine.setFormatters('golf', formatters)
  }

  /**
   * Asks the engine instead of keeping a flag, so texts loaded by other code count too.
   */
  get hasBeenInitialized(): boolean {
    return this.given.i18nEngine.golf.isLoaded()
  }

  t(key: string, options: TextOptions & {returnObjects: true}): TextTree
  t(key: string, options?: TextOptions): string
  t(key: string, options?: TextOptions): string | TextTree {
    const {golf} = this.given.i18nEngine
    // With returnObjects, a key that has no group falls back to its single text.
    return options?.returnObjects
      ? (golf.group(key) ?? golf.t(key))
      : golf.t(key, options)
  }

  exists({key}: {key: string; options?: TextOptions}): boolean {
    return this.given.i18nEngine.golf.exists(key)
  }

  /** Ready for the popup; without texts for the code, the general ones. */
  getErrorMessage({errorCode}: {errorCode?: string | number | null}) {
    // Checks for the key first, so a missing text gives null, which the fallbacks below can
    // recognise. Without an errorCode the key contains 'undefined' and is looked up like any
    // other.
    const textOf = (name: string) => {
      const key = `errorMessaging.${errorCode}.${name}`
      return this.exists({key}) ? this.t(key) : null
    }
    // The title also decides the body: with a title of its own, an error shows its own content or
    // null; without one, title and body both come from the general texts, so the two always match.
    // The button label is chosen separately.
    const title = textOf('title')
    const general = (name: string) => this.t(`errorMessaging.default.${name}`)
    return {
      title: title ?? general('title'),
      body: title === null ? general('content') : textOf('content'),
      okButtonLabel: textOf('okLabel') ?? general('okLabel'),
    }
  }

  _getRemoteLocalizationURL({
    baseURL,
    version,
    filename,
    override,
  }: RemoteFile & {override?: LoadPathOverride}): string {
    // Version 1 and translations.json give '/v1/translations.json' after the base URL. An override
    // gets the version as it is, without the leading 'v'.
    return typeof override === 'function'
      ? override({url: baseURL, version, filename})
      : `${baseURL}/v${segment(version)}/${filename}`
  }

  async initI18n({
    local,
    loadPathOverride,
    filename = 'translations.json',
    skipInitialization = false,
  }: InitI18nOptions): Promise<void> {
    // A second call does nothing once there are texts, unless skipInitialization is set.
    if (this.hasBeenInitialized && !skipInitialization) return
    const {i18nEngine} = this.given
    // At once, or every text on the screen would be a key until the file comes.
    i18nEngine.load('golf', local.en, {merge: 'under'})
    // If this rejects, the built-in texts loaded above stay in use, but the caller still sees the
    // error.
    const fetched = await this.fetchTexts(filename, loadPathOverride)
    // 'over' lets fetched texts replace built-in ones, and keys that the file lacks keep their
    // built-in text.
    if (fetched) i18nEngine.load('golf', fetched, {merge: 'over'})
  }

  /** The configured version, else the last one that arrived, else none. */
  private async fetchTexts(
    filename: string,
    override?: LoadPathOverride,
  ): Promise<TextTree | undefined> {
    const {configManager, storageManager, loggingManager} = this.given
    const config = configManager.getCurrentConfig()
    // The first launch gets here before there is a configuration.
    if (!config || config.useLocalI18n) return

    const key = ENUMS.localization.lastKnownVersion
    const baseURL = config.defaults?.urls?.localization
    // Without a configured version, the first one is requested.
    const version = config.defaults?.minimumVersions?.localizationText ?? 1
    // Shared by both attempts, so the remembered version uses the same base URL, file name and
    // override as the configured one.
    const fetchVersion = async (wanted: Version) => {
      const file = {baseURL, version: wanted, filename, override}
      const url = this._getRemoteLocalizationURL(file)
      const {data} = await this.given.api.get(url)
      // A network's log-in page also answers with success.
      if (!isPlainObject(data)) throw new Error('The answer holds no texts')
      return data as TextTree
    }

    let tree: TextTree
    try {
      tree = await fetchVersion(version)
    } catch {
      loggingManager.logWarning({
        category: 'i18n',
        message: `Version ${version} of the texts did not arrive`,
      })
      const lastKnown = await storageManager.getItem({key})
      // A failure of this second attempt is not caught, so it reaches the caller of initI18n. With
      // nothing remembered the result is undefined and the built-in texts stay.
      return lastKnown ? fetchVersion(lastKnown) : undefined
    }
    // Stored only after the file has arrived, so the fallback points to a version that was once
    // received. It stands outside the try so that a failed write is not taken for a failed
    // download.
    await storageManager.setItem({key, value: String(version)})
    return tree
  }
}
