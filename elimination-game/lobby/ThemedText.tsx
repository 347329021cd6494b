// No screen uses it.

import {Text} from '@platform/primitives'
import type {ReactNode} from 'react'
import type {StyleProp, TextStyle} from 'react-native'
import type {GameTheme} from '../store/slices/application'
import {Colors} from '../theme/colors'

/**
 * The theme names the background, so dark gets white letters.
 */
const COLOR = {dark: Colors.WHITE, light: Colors.BLACK}

/**
 * The caller's styles come after the theme's colour, so a colour among them wins.
 */
export const ThemedText = ({
  theme,
  styles,
  children,
}: {
  theme: GameTheme
  styles?: StyleProp<TextStyle>
  children: ReactNode
}) => <Text style={[{color: COLOR[theme]}, styles]}>{children}</Text>
