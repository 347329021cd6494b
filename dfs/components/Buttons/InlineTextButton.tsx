import {Text} from '@platform/primitives'
import {type TextLinkProps, themedStyles} from './TextLink'

/** A link that can stand inside another text. */
export function InlineTextButton({onPress, style, children}: TextLinkProps) {
  return (
    <Text role="link" style={[themedStyles.text, style]} onPress={onPress}>
      {children}
    </Text>
  )
}
