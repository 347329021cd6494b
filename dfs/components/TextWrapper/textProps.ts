import type {I18NType} from '@dfs/setup/hostTypes'

/** A text as the caller has it, or by its key, in the form that `TextWrapper` takes. */
export function textProps(text: string | I18NType | undefined) {
  if (typeof text === 'string') return {overrideText: text}
  return {i18nKey: text?.i18nKey, additionalOptions: text?.additionalOptions}
}
