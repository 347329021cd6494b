/*
 * Draws a payment method as a secondary button with its icon on the right; the caller's style
 * comes last in the list and so wins over the shared one.
 */
import {SecondaryButton} from '@dfs/components/Buttons/SecondaryButton'
import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {walletStyles} from './styles'

/** One way to pay in or out. */
export function MethodButton({
  text,
  icon,
  disabled,
  style,
  onPress,
}: {
  /** A text's key. */
  text: string
  icon: ReactNode
  disabled: boolean
  style?: StyleProp<ViewStyle>
  onPress: () => void
}) {
  return (
    <SecondaryButton
      text={{i18nKey: text}}
      icon={icon}
      iconPosition="right"
      disabled={disabled}
      style={[walletStyles.method, style]}
      textStyle={walletStyles.methodText}
      onPress={onPress}
    />
  )
}
