/*
 * A pressable that changes its opacity while held. It reads as a button unless the caller passes
 * another role, since the caller's props are spread after the default.
 */
import {TouchReach} from '@platform/touchReach/TouchReach'
import type {ReactNode} from 'react'
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'

export type PressableOpacityProps = Omit<
  PressableProps,
  'style' | 'children'
> & {
  /** While a finger is down on it. */
  activeOpacity?: number
  /**
   * Comes after the pressed opacity, so an `opacity` given here replaces it and the press no
   * longer shows.
   */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export function PressableOpacity({
  activeOpacity = 0.5,
  style,
  children,
  ...pressable
}: PressableOpacityProps) {
  return (
    <Pressable
      accessibilityRole="button"
      {...pressable}
      style={({pressed}) => [{opacity: pressed ? activeOpacity : 1}, style]}
    >
      <TouchReach by={pressable.hitSlop} />
      {children}
    </Pressable>
  )
}
