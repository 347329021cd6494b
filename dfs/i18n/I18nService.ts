/*
 * Keeps the texts of the 'fantasy' set and looks them up by key. initI18n starts loading the
 * built-in texts and asks for the published ones side by side; both go through install, which
 * hands them to the engine and keeps the resulting tree in resourceBundle. Lookups and the error
 * helpers then read from the engine, not from that tree. A failed request costs only the published
 * wording, since the built-in texts stand in for it.
 */
import {productId} from '@dfs/enums/productId'
import {Products} from '@dfs/enums/products'
import {storageService} from '@dfs/services/storageService'
import type {I18NType, LocalLanguages, PopupButton} from '@dfs/setup/hostTypes'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {sharedReads} from '@platform/async/sharedReads'
import {createHttpClient} from '@platform/http/client'
import {segment} from '@platform/http/segment'
import {type TextOptions, type TextTree, texts} from '@platform/texts'
import isNil from 'lodash/isNil'
import isPlainObject from 'lodash/isPlainObject'
import {formatters} from './formatters'
import {translateServerText} from './serverText'

/**
 * Holds the version as text. Under another key the fallback in fetchTexts finds nothing until a
 * fetch has succeeded again.
 */
const LAST_KNOWN_VERSION = 'localization_lastKnownVersion'

/** Start-up waits for the texts, so a stalled request must end. */
const FETCH_TIMEOUT_MS = 10_000

type Version = string | number | undefined

type RemoteFile = {
  baseURL?: string
  version?: Version
  filename: string
  override?: (file: {
    url?: string
    version?: Version
    filename: string
  }) => string
}

export type InitI18nOptions = {
  i18nVersion?: Version
  i18nUrl?: string
  /** Shows the built-in texts and asks the server for none. */
  useLocal?: boolean
  local: LocalLanguages
  loadPathOverride?: RemoteFile['override']
  filename?: string
}

type ErrorWithCode = {errorCode?: string | number | null} | null | undefined

/** Decides which texts are in force, and looks them up. */
export class I18nService {
  readonly api = createHttpClient()
  readonly i18nEngine = texts.fantasy
  readonly storage = storageService
  resourceBundle: TextTree = {}
  private readonly readOnce = sharedReads<{data: unknown}>()

  constructor() {
    // One start can make two requests in turn, for the wanted version and then the last known one,
    // so the wait can reach about 20 seconds.
    this.api.defaults.timeout = FETCH_TIMEOUT_MS
    // The name must match the set that i18nEngine reads and install loads into, or the texts lose
    // their formatters.
    texts.setFormatters('fantasy', formatters)
  }

  get hasBeenInitialized(): boolean {
    return this.i18nEngine.isLoaded()
  }

  /**
   * An override returns the whole URL, and nothing is added to it. Otherwise the parts are joined
   * as baseURL, version, 'en' and filename, with the version passed through segment first.
   */
  _getRemoteLocalizationURL({
    baseURL,
    version,
    filename,
    override,
  }: RemoteFile): string {
    if (typeof override === 'function') {
      return override({url: baseURL, version, filename})
    }
    return `${baseURL}/${segment(version ?? '')}/en/${filename}`
  }

  async initI18n({
    i18nVersion,
    i18nUrl,
    useLocal,
    local,
    loadPathOverride,
    filename = 'en-US.json',
  }: InitI18nOptions): Promise<void> {
    const file = {baseURL: i18nUrl, filename, override: loadPathOverride}
    // A browser may have lost its connection; the next call tries again.
    const standingIn = this.standIn(local).catch(() => {})
    const fetched = useLocal
      ? undefined
      : await this.fetchTexts(i18nVersion, file)
    // The built-in texts may still be loading here. They merge 'under', so arriving late they
    // cannot replace a published text.
    if (fetched) this.install(fetched, 'over')
    else await standingIn
  }

  /** Screens that open while the texts are still on their way wait for this. */
  textsReady(): Promise<void> {
    // Unlike initI18n, this passes a failed load on to the caller.
    return this.standIn(LibrarySetup.getInstance().localLanguages())
  }

  getCurrentTranslations(): TextTree {
    return this.resourceBundle
  }

  /** A text for this product alone stands before the common one. */
  t(key: string | readonly string[], options?: TextOptions): string {
    if (productId === Products.vask_dfs) return this.i18nEngine.t(key, options)
    const keys = typeof key === 'string' ? [key] : key
    // With product p, the keys ['x', 'y'] become ['p.x', 'p.y', 'x', 'y'], so the product's own
    // text for y is tried before the common text for x.
    const ownKeys = keys.map(plain => `${productId}.${plain}`)
    return this.i18nEngine.t([...ownKeys, ...keys], options)
  }

  tSSR(text: I18NType | undefined): string {
    return translateServerText(text)
  }

  /**
   * Asks for the plain key alone, without the product prefix that t puts in front.
   */
  exists({key}: {key: string; options?: TextOptions}): boolean {
    return this.i18nEngine.exists(key)
  }

  /**
   * The code is a path below errorMessaging: 'usr.82' leads to errorMessaging.usr.82.title. Title
   * and button label fall back to the defaults. The default body is for errors without a code; a
   * code that has no content gives an undefined body, so its title stands alone.
   */
  getErrorMessage(error: ErrorWithCode, values?: TextOptions) {
    const textOf = (name: string) => {
      const key = `errorMessaging.${error?.errorCode}.${name}`
      return this.exists({key}) ? this.t(key, values) : undefined
    }
    return {
      title: textOf('title') ?? this.t('errorMessaging.default.title'),
      body: isNil(error?.errorCode)
        ? this.t('errorMessaging.default.content')
        : textOf('content'),
      okButtonLabel:
        textOf('okLabel') ?? this.t('errorMessaging.default.okLabel'),
    }
  }

  /**
   * Takes only title and body from getErrorMessage. The button text comes from buttons, so an
   * okLabel set for one code does not show up here.
   */
  getPopUpErrorMessage({
    error,
    values,
    buttons = [
      {type: 'primary', text: {i18nKey: 'errorMessaging.default.okLabel'}},
    ],
  }: {
    error?: ErrorWithCode
    values?: TextOptions
    buttons?: readonly PopupButton[]
  }) {
    const {title, body} = this.getErrorMessage(error, values)
    return {title, content: body, buttons}
  }

  /** The built-in texts fill the gaps of the published ones, whichever come first. */
  private async standIn(local: LocalLanguages): Promise<void> {
    this.install(await local.en(), 'under')
  }

  private install(tree: TextTree, merge: 'over' | 'under'): void {
    this.resourceBundle = texts.load('fantasy', tree, {merge})
  }

  /** The wanted version, else the last one that arrived, else none. */
  private async fetchTexts(
    version: Version,
    file: Omit<RemoteFile, 'version'>,
  ): Promise<TextTree | undefined> {
    const tree = await this.fetchVersion({...file, version})
    if (tree) {
      // Saved only once the texts have arrived, so a version that failed never becomes the
      // fallback.
      await this.storage.setItem({
        key: LAST_KNOWN_VERSION,
        value: String(version),
      })
      return tree
    }
    const lastKnown = await this.storage.getItem({key: LAST_KNOWN_VERSION})
    if (!lastKnown) return
    return this.fetchVersion({
      ...file,
      version: Number.parseInt(lastKnown, 10),
    })
  }

  private async fetchVersion(file: RemoteFile): Promise<TextTree | undefined> {
    // Without a version, or without both a base URL and an override, there is nothing to ask for.
    // Version 0 still counts as a version.
    if (isNil(file.version) || !(file.baseURL || file.override)) return
    try {
      const url = this._getRemoteLocalizationURL(file)
      const {data} = await this.readOnce(url, () => this.api.get<unknown>(url))
      // A network's log-in page also answers with success.
      return isPlainObject(data) ? (data as TextTree) : undefined
    } catch {
      // A timeout, a refused request and a throwing override all end as undefined, which lets
      // fetchTexts go on to the last known version.
      return
    }
  }
}
