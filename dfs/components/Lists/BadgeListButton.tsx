// No screen uses it.

import {ChevronRightIcon} from '@dfs/icons/interface'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import type {ListButtonProps} from './ListButton'
import {rowStyles} from './rowStyles'

/**
 * The default for a row without onPress, which still takes presses and does nothing.
 */
const nothing = () => {}

/** A tall row with a large picture. */
export function BadgeListButton({
  text,
  onPress = nothing,
  disabled = false,
  style,
  icon,
}: ListButtonProps) {
  // The chevron is drawn in any case: a rightIcon that comes along from ListSections isn't read
  // here. Without a picture the text gets a left margin of 24 instead of the picture's 90 and its
  // gap of 12.
  return (
    <PressableOpacity
      style={[themedStyles.button, style]}
      disabled={disabled}
      onPress={onPress}
    >
      <View style={themedStyles.content}>
        {!!icon && <View style={themedStyles.icon}>{icon}</View>}
        <Text style={[themedStyles.text, !icon && themedStyles.textAlone]}>
          {text}
        </Text>
        <ChevronRightIcon
          width={scaledWidth(10)}
          color={COLORS.SECONDARY_TEXT}
        />
      </View>
    </PressableOpacity>
  )
}

/**
 * The picture's box is as tall as the row, 82, and the row has no left padding, so the box starts
 * at its edge. The text has a fixed width and wraps when it is longer; with a picture, 90 + 12 +
 * 211 = 313 is taken before the chevron.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    button: {
      ...rowStyles.button,
      height: scaledWidth(82),
      paddingRight: wp(3),
    },
    content: rowStyles.content,
    icon: {
      alignItems: 'center',
      justifyContent: 'center',
      width: scaledWidth(90),
      height: scaledWidth(82),
      marginRight: scaledWidth(12),
    },
    text: {
      ...Typography.INPUT,
      width: scaledWidth(211),
      fontSize: wp(4),
      lineHeight: wp(5),
    },
    textAlone: {marginLeft: scaledWidth(24)},
  },
})
