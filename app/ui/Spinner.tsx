import {Colors} from '@app/theme/Colors'
import {
  ActivityIndicator,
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
  styles?: {
    container?: StyleProp<ViewStyle>
    indicator?: StyleProp<ViewStyle>
  }
}

/** Covers its parent; with a `style` of its own it stands where that puts it. */
export function Spinner({
  size = 'large',
  color = Colors.peltoPink,
  styles: given,
  style = [styles.cover, given?.container],
  ...view
}: SpinnerProps) {
  return (
    <View style={style} {...view}>
      <ActivityIndicator
        accessibilityLabel="Loading"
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
