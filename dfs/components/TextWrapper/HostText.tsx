import type {I18NType} from '@dfs/setup/hostTypes'
import {useI18nService} from '@dfs/useCases/useService'
import {Text, type TextProps} from '@platform/primitives'

/** Draws a text that is given as it stands or by its key. */
export function HostText({
  text,
  ...props
}: TextProps & {text: string | I18NType | undefined}) {
  const i18nService = useI18nService()
  if (!text) return null
  return (
    <Text {...props}>
      {typeof text === 'string'
        ? text
        : i18nService.t(text.i18nKey ?? '', text.additionalOptions)}
    </Text>
  )
}
