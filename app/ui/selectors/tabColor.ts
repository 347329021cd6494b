/*
 * One colour rule for the plain tabs and the matchup tab.
 */
import {Colors} from '@app/theme/Colors'
import {Palette} from '@app/theme/Palette'

export const tabColor = (isFocused: boolean) =>
  isFocused ? Palette.selector.text : Colors.mediumGray
