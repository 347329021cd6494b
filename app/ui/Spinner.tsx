/*
 * Shows a loading indicator with a translated label, inside a view that by default is stretched
 * over its parent.
 */
import {Colors} from '@app/theme/Colors'
import {ActivityIndicator} from '@platform/primitives'
import {useI18n} from '@services/i18n/useI18n'
import {
  type ActivityIndicatorProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native'

type SpinnerProps = ViewProps & {
  size?: ActivityIndicatorProps['size']
  color?: string
  /**
   * `container` is part of the default `style`, so it has no effect once a `style` is passed;
   * `indicator` applies either way. The default reads `given`, which must therefore be
   * destructured before it.
   */
  styles?: {
    container?: StyleProp<ViewStyle>
    indicator?: StyleProp<ViewStyle>
  }
}

/** Covers its parent and takes its touches; with a `style` of its own it stands where that puts it. */
export function Spinner({
  size = 'large',
  color = Colors.peltoPink,
  styles: given,
  style = [styles.cover, given?.container],
  ...view
}: SpinnerProps) {
  const i18n = useI18n()
  return (
    <View collapsable={false} style={style} {...view}>
      <ActivityIndicator
        accessibilityLabel={i18n.t('words.loading')}
        size={size}
        color={color}
        style={[styles.indicator, given?.indicator]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  cover: StyleSheet.absoluteFill,
  indicator: {flex: 1},
})
