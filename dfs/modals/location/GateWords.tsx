/*
 * Draws a gate's heading and the paragraph under it, both looked up under one prefix:
 * 'geolocation.denied' gives 'geolocation.denied.header' and 'geolocation.denied.subHeader'.
 */
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {type StyleProp, View, type ViewStyle} from 'react-native'
import {styles} from './styles'

export function GateWords({
  texts,
  style,
}: {
  texts: string
  /**
   * Applied after the header's own style, so it wins where both set a value.
   */
  style?: StyleProp<ViewStyle>
}) {
  const i18nService = useI18nService()
  return (
    <View style={[styles.header, style]}>
      <Text accessibilityRole="header" style={[styles.title, styles.onDark]}>
        {i18nService.t(`${texts}.header`)}
      </Text>
      <Text style={[styles.body, styles.onDark]}>
        {i18nService.t(`${texts}.subHeader`)}
      </Text>
    </View>
  )
}
