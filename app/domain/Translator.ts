import type {TextOptions} from '@platform/texts'
import type {TextKey} from '@services/i18n/I18nManager'

/** The golf texts, as the translation manager gives them. */
export type Translator = {t(key: TextKey, options?: TextOptions): string}
