/*
 * Draws one password rule as a row: its message, with a success icon when the rule is met and a
 * cross when it isn't.
 */
import {CloseIcon} from '@dfs/icons/interface'
import {SuccessIcon} from '@dfs/icons/messages'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {themedStyles} from '../styles'

export function PasswordRuleIndicator({
  message,
  satisfied,
}: {
  message: string
  satisfied: boolean
}) {
  // The whole row is one accessible element, a read-only checkbox, so a screen reader gets the
  // message and the state together. Without aria-checked the state would show in the icon alone.
  return (
    <View
      accessible
      accessibilityRole="checkbox"
      accessibilityLabel={message}
      aria-checked={satisfied}
      aria-readonly
      style={themedStyles.rule}
    >
      <View style={themedStyles.ruleIcon}>
        {satisfied ? (
          <SuccessIcon width={scaledWidth(14.67)} color={COLORS.SUCCESS} />
        ) : (
          <CloseIcon width={scaledWidth(12)} color={COLORS.ERROR_ON_DARK} />
        )}
      </View>
      <Text style={themedStyles.ruleText}>{message}</Text>
    </View>
  )
}
