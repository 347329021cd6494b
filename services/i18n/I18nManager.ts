import type {KeysOf, TextOptions, TextTree} from '@platform/texts'
import type {I18nService, InitI18nOptions} from './I18nService'

/** The golf app enters its texts here, so that a key without a text doesn't compile. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the golf app
export interface GolfTexts {}

export type TextKey = KeysOf<GolfTexts>

type After<Group extends string, Key> = Key extends `${Group}.${infer Name}`
  ? Name
  : never

/** What a group's texts are called inside it. */
export type TextIn<Group extends string> = After<Group, TextKey>

/** What golf screens take their texts and error messages from. */
export class I18nManager {
  private readonly i18nService: I18nService

  constructor({i18nService}: {i18nService: I18nService}) {
    this.i18nService = i18nService
  }

  /** With `returnObjects`, every text under the key instead of one. */
  t(key: string, options: TextOptions & {returnObjects: true}): TextTree
  t(key: TextKey, options?: TextOptions): string
  t(key: string, options?: TextOptions): string | TextTree {
    return this.i18nService.t(key, options)
  }

  exists(key: string, options?: TextOptions): key is TextKey {
    return this.i18nService.exists({key, options})
  }

  initI18n(options: Omit<InitI18nOptions, 'filename'>): Promise<void> {
    return this.i18nService.initI18n(options)
  }

  getErrorMessage({errorCode}: {errorCode?: string | number | null}) {
    return this.i18nService.getErrorMessage({errorCode})
  }
}
