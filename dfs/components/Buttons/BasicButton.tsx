// No screen uses it.

import type {Positions} from '@dfs/enums/interface'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {wp} from '@dfs/styles/size'
import {Text} from '@platform/primitives'
import {
  PressableOpacity,
  type PressableOpacityProps,
} from '@platform/primitives/PressableOpacity'
import type {ReactNode} from 'react'

/**
 * Draws a text in a pressable row, with an icon before or after it. The caller's style comes after
 * the base style, so it can override single values such as the height.
 */
export function BasicButton({
  text,
  icon,
  iconPosition,
  style,
  ...props
}: Pick<PressableOpacityProps, 'onPress' | 'style' | 'disabled' | 'testID'> & {
  text?: string
  /** Drawn only on the left or the right. */
  icon?: ReactNode
  iconPosition?: Positions
}) {
  // Both flags need an icon as well as a position. With an icon but no position neither is set, so
  // the icon is left out and the text gets no extra margin.
  const isLeft = !!icon && iconPosition === 'left'
  const isRight = !!icon && iconPosition === 'right'
  return (
    <PressableOpacity style={[themedStyles.button, style]} {...props}>
      {isLeft && icon}
      <Text
        style={[
          themedStyles.text,
          isLeft && themedStyles.besideLeft,
          isRight && themedStyles.besideRight,
        ]}
      >
        {text}
      </Text>
      {isRight && icon}
    </PressableOpacity>
  )
}

/**
 * Sizes here go through wp, text included, so they follow that measure rather than scaledWidth.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: wp(10),
      marginVertical: wp(2),
      paddingHorizontal: wp(4),
      backgroundColor: COLORS.BUTTON_BACKGROUND_DEFAULT,
    },
    text: {fontSize: wp(3.5)},
    besideLeft: {marginLeft: wp(2)},
    besideRight: {margin: wp(2)},
  },
})
