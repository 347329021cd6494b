/*
 * Draws a single tab with an optional icon over its label and a line below that thickens when
 * active. It holds no state and compares no ids: the caller says whether it is active. Tabs share
 * the width of their row equally.
 */
import {FONT_WEIGHTS} from '@dfs/constants/fonts'
import {productId} from '@dfs/enums/productId'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import type {ReactNode} from 'react'
import {View} from 'react-native'

/** One tab of a row that a screen draws itself. */
export function TabItem({
  onPress,
  icon,
  text,
  isActive = false,
  disabled = false,
  flexSelected = false,
  showIcon = productId !== Products.ostrel,
}: {
  onPress?: () => void
  icon?: ReactNode
  text?: string
  isActive?: boolean
  /**
   * Stops presses but brings no style of its own from this file.
   */
  disabled?: boolean
  /** The tab belongs to a contest that pays even when a pick misses. */
  flexSelected?: boolean
  /**
   * Icons are off by default under ostrel and on elsewhere. When on without an icon given, the
   * empty icon box still takes its room.
   */
  showIcon?: boolean
}) {
  // flexTab comes last and doesn't depend on isActive, so under ostrel its line colour also shows
  // on a tab that isn't active.
  return (
    <PressableOpacity
      accessibilityRole="tab"
      aria-selected={isActive}
      visualDisable={false}
      disabled={disabled}
      style={[
        themedStyles.tab,
        isActive && themedStyles.activeTab,
        flexSelected && themedStyles.flexTab,
      ]}
      onPress={onPress}
    >
      {showIcon && <View style={themedStyles.icon}>{icon}</View>}
      <Text style={[themedStyles.label, isActive && themedStyles.activeLabel]}>
        {text}
      </Text>
    </PressableOpacity>
  )
}

/**
 * Padding and line add up to 6 in both states: 5 + 1 at rest, 2 + 4 when active. Change one and
 * the other must follow. The default flexTab is empty so that the component can name it for every
 * product. Ostrel's labels are bold in both states, which leaves the colour and the line to mark
 * the active one.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: {
    tab: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingBottom: scaledWidth(5),
      borderBottomWidth: scaledWidth(1),
      borderBottomColor: COLORS.BASE_BORDER,
    },
    // As much less room as the line grows, so that nothing moves.
    activeTab: {
      paddingBottom: scaledWidth(2),
      borderBottomWidth: scaledWidth(4),
      borderBottomColor: COLORS.PRIMARY_TEXT,
    },
    flexTab: {},
    icon: {flex: 1, justifyContent: 'center', marginTop: scaledWidth(10)},
    label: {
      ...Typography.SUB_TITLE,
      fontSize: scaledWidth(15),
      color: COLORS.SECONDARY_TEXT,
    },
    activeLabel: {fontWeight: FONT_WEIGHTS.BOLD, color: COLORS.PRIMARY_TEXT},
  },
  appStyles: {
    [Products.ostrel]: {
      flexTab: {borderBottomColor: COLORS.COVERAGE_LIGHT},
      label: {fontWeight: FONT_WEIGHTS.BOLD, marginBottom: 0},
    },
  },
})
