import type {I18NType} from '@dfs/setup/hostTypes'
import {texts} from '@platform/texts'

/** The text that the server names; without a key there is nothing to show. */
export function translateServerText(text: I18NType | null | undefined): string {
  if (!text?.i18nKey?.length) return ''
  return texts.fantasy.t(text.i18nKey, text.additionalOptions ?? undefined)
}
