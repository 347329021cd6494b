/*
 * Lays a centred spinner over its direct parent while loading is true and draws nothing otherwise.
 * The parent must have a size of its own, since an absolute child gives it none.
 */
import {COLORS} from '@dfs/styles/colors'
import {ActivityIndicator} from '@platform/primitives'
import {
  type ActivityIndicatorProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'

/** Covers its parent while something loads, and takes its touches. */
export function LoadingSpinner({
  loading,
  color = COLORS.BRAND_PRIMARY,
  size = 'large',
  container,
  indicator,
}: Pick<ActivityIndicatorProps, 'color' | 'size'> & {
  loading?: boolean
  container?: StyleProp<ViewStyle>
  indicator?: StyleProp<ViewStyle>
}) {
  if (!loading) return null
  // The container style comes after the fill and can override it. The collapsable flag keeps
  // Android from flattening the view away.
  return (
    <View collapsable={false} style={[StyleSheet.absoluteFill, container]}>
      <ActivityIndicator
        color={color}
        size={size}
        style={[styles.indicator, indicator]}
      />
    </View>
  )
}

const styles = StyleSheet.create({indicator: {flex: 1}})
