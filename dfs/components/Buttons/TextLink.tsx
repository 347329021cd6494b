/*
 * Draws underlined text as a link of its own, inside a centring pressable. InlineTextButton shares
 * its props and text style but has no pressable around it.
 */
import {combineStyles} from '@dfs/styles/combineStyles'
import {wp} from '@dfs/styles/size'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import type {ReactNode} from 'react'
import type {StyleProp, TextStyle} from 'react-native'

export type TextLinkProps = {
  onPress?: () => void
  /**
   * Goes to the text, not to the pressable around it.
   */
  style?: StyleProp<TextStyle>
  children?: ReactNode
}

export function TextLink({onPress, style, children}: TextLinkProps) {
  return (
    <PressableOpacity
      accessibilityRole="link"
      // A line of text is lower than a finger.
      hitSlop={10}
      style={themedStyles.container}
      onPress={onPress}
    >
      <Text style={[themedStyles.text, style]}>{children}</Text>
    </PressableOpacity>
  )
}

/**
 * InlineTextButton reads `text` too, so a change to it shows in both links; `container` is used
 * here alone.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    container: {alignItems: 'center', justifyContent: 'center'},
    text: {
      fontSize: wp(3.5),
      textDecorationLine: 'underline',
      textDecorationStyle: 'solid',
    },
  },
})
