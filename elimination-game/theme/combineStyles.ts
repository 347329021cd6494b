import merge from 'lodash/merge'
import {
  type ImageStyle,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native'

type Style = ViewStyle & TextStyle & ImageStyle
type Sheet = Record<string, Style>

/** One sheet for each theme. What `base` sets, no theme changes. */
export function combineStyles<
  Base extends Sheet,
  Dark extends Sheet,
  Light extends Sheet,
>(base: Base, dark: Dark, light: Light) {
  return {
    dark: StyleSheet.create(merge({}, dark, base)),
    light: StyleSheet.create(merge({}, light, base)),
  }
}
