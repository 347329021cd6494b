/*
 * Makes an icon pressable and passes on just four props; with no text, accessibilityLabel is what
 * names it.
 */
import {
  PressableOpacity,
  type PressableOpacityProps,
} from '@platform/primitives/PressableOpacity'
import type {ReactNode} from 'react'

export function IconButton({
  icon,
  ...props
}: Pick<
  PressableOpacityProps,
  'onPress' | 'disabled' | 'hitSlop' | 'accessibilityLabel'
> & {
  icon?: ReactNode
}) {
  return <PressableOpacity {...props}>{icon}</PressableOpacity>
}
