/*
 * Hands its props on to PressableOpacity, with containerStyle as the style; visualDisable is off
 * unless the caller sets it.
 */
import {
  PressableOpacity,
  type PressableOpacityProps,
} from '@platform/primitives/PressableOpacity'
import type {StyleProp, ViewStyle} from 'react-native'

export type ButtonProps = Omit<PressableOpacityProps, 'style'> & {
  containerStyle?: StyleProp<ViewStyle>
}

export function Button({containerStyle, ...pressable}: ButtonProps) {
  return (
    <PressableOpacity
      visualDisable={false}
      {...pressable}
      style={containerStyle}
    />
  )
}
