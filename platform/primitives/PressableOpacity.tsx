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
  style?: StyleProp<ViewStyle>
  children?: ReactNode
  /** Whether it dims when disabled. Not while its own request runs. */
  visualDisable?: boolean
  disabledOpacity?: number
  /** While a finger is down on it. */
  activeOpacity?: number
}

/** A button that dims under the finger. */
export function PressableOpacity({
  disabled = false,
  visualDisable = true,
  disabledOpacity = 0.3,
  activeOpacity = 0.5,
  style,
  onPress,
  children,
  ...props
}: PressableOpacityProps) {
  const opacityOf = (pressed: boolean) => {
    if (disabled && visualDisable) return disabledOpacity
    return pressed && !disabled ? activeOpacity : 1
  }
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      style={({pressed}) => [{opacity: opacityOf(pressed)}, style]}
      {...props}
      // A phone else counts the press of a finger that was down before.
      onPress={disabled ? undefined : onPress}
    >
      <TouchReach by={props.hitSlop} />
      {children}
    </Pressable>
  )
}
