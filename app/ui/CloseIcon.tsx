/*
 * Draws the "close" icon, in neon pink and at 24 by default.
 */
import {Colors} from '@app/theme/Colors'
import {Icon} from './Icon'

type CloseIconProps = {size?: number; color?: string}

export function CloseIcon({
  size = 24,
  color = Colors.neonPink,
}: CloseIconProps) {
  return <Icon name="close" size={size} color={color} />
}
