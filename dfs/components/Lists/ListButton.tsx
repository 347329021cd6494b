/*
 * Draws one menu row, with an optional icon and the text on the left and a sign on the right. Its
 * base props are shared with BadgeListButton, which lets ListSections work with either; rightIcon
 * is read by this row alone. The common look comes from rowStyles, while height, padding and text
 * style are set here.
 */
import {FONT_WEIGHTS} from '@dfs/constants/fonts'
import {Products} from '@dfs/enums/products'
import {ChevronRightIcon, ExternalLinkIcon} from '@dfs/icons/interface'
import {Product} from '@dfs/setup/Product'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import type {ReactNode} from 'react'
import {type StyleProp, View, type ViewStyle} from 'react-native'
import {rowStyles} from './rowStyles'

export type ListButtonProps = {
  text?: string
  onPress?: () => void
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  /**
   * Gets a box of 24 by 24 here and one of 90 by 82 in BadgeListButton.
   */
  icon?: ReactNode
}

const nothing = () => {}

/**
 * Picked once, when the module loads, and not again on a render.
 */
const EXTERNAL_COLOR = Product.select({
  [Products.ostrel]: COLORS.SECONDARY_TEXT,
  default: COLORS.PRIMARY_TEXT,
})

/** A row of a menu. */
export function ListButton({
  text,
  onPress = nothing,
  disabled = false,
  style,
  icon,
  rightIcon,
}: ListButtonProps & {
  /** "none", "external", or a chevron for anything else. */
  rightIcon?: string
}) {
  // Leaving rightIcon out gives the chevron, as does an unknown value such as "arrow". With "none"
  // the right column stays empty but keeps its width, so the text has the same room in each case.
  return (
    <PressableOpacity
      style={[themedStyles.button, style]}
      disabled={disabled}
      onPress={onPress}
    >
      <View style={themedStyles.content}>
        <View style={themedStyles.left}>
          {!!icon && <View style={themedStyles.icon}>{icon}</View>}
          <Text style={themedStyles.text}>{text}</Text>
        </View>
        <View style={themedStyles.right}>
          {rightIcon === 'external' && (
            <ExternalLinkIcon width={scaledWidth(22)} color={EXTERNAL_COLOR} />
          )}
          {rightIcon !== 'external' && rightIcon !== 'none' && (
            <ChevronRightIcon
              width={scaledWidth(10)}
              color={COLORS.SECONDARY_TEXT}
            />
          )}
        </View>
      </View>
    </PressableOpacity>
  )
}

/**
 * Both the left part and the text may shrink, so a long text wraps and doesn't push the right
 * column out. That column is 22 wide, the width of the external icon, and the chevron of 10 is
 * centred in it.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    button: {
      ...rowStyles.button,
      height: scaledWidth(65),
      paddingLeft: scaledWidth(24),
      paddingRight: scaledWidth(31),
    },
    content: rowStyles.content,
    left: {flexDirection: 'row', alignItems: 'center', flexShrink: 1},
    icon: {
      alignItems: 'center',
      justifyContent: 'center',
      width: scaledWidth(24),
      height: scaledWidth(24),
      marginRight: scaledWidth(12),
    },
    text: {
      ...Typography.BODY,
      fontWeight: FONT_WEIGHTS.SEMI_BOLD,
      flexShrink: 1,
    },
    right: {alignItems: 'center', width: scaledWidth(22)},
  },
})
