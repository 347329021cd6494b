/*
 * Turns an entry's indicator into a small translated label on the matching background, or into
 * nothing.
 */
import {EntryIndicator} from '@dfs/enums/entries'
import {getColorsForIndicator} from '@dfs/styles/resultColors'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {type StyleProp, type TextStyle, View} from 'react-native'
import {styles} from './styles'

/** How an entry stands, in a coloured box. A lost one isn't rubbed in. */
export function Indicator({
  indicator,
  textStyle,
}: {
  indicator?: EntryIndicator
  textStyle?: StyleProp<TextStyle>
}) {
  const i18nService = useI18nService()
  const key = `entries.indicators.${indicator}`
  // The existence check covers values without a text, such as one newer than this build. A missing
  // indicator looks up "entries.indicators.undefined" and goes the same way unless such a text
  // exists.
  if (
    indicator === EntryIndicator.lose ||
    indicator === EntryIndicator.none ||
    !i18nService.exists({key})
  ) {
    return null
  }
  const {backgroundColor} = getColorsForIndicator(indicator)
  return (
    <View style={[styles.indicator, {backgroundColor}]}>
      <Text style={[styles.indicatorText, textStyle]}>
        {i18nService.t(key)}
      </Text>
    </View>
  )
}
