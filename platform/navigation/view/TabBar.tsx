/*
 * Draws the row of tabs from the options of the bar and of each tab. It keeps no selection itself:
 * the caller passes the selected index, and a press hands an index back through onSelect. The bar
 * settles which tabs show a title; each button works out its icon size, colours, badge and what a
 * screen reader says.
 */
import {useIsLifted} from '@platform/keyboard/useIsLifted'
import {Picture} from '@platform/picture'
import {Text} from '@platform/primitives'
import {Pressable, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {constants} from '../constants'
import {colourOf} from '../options'
import type {Options} from '../types'

/** Tab pictures are drawn on a wide field, which the insets cut to an icon's size. */
const PICTURE = 74
const ICON = 24

type Tab = NonNullable<Options['bottomTab']>

export function TabBar({
  bar,
  tabs,
  selected,
  onSelect,
}: {
  bar: Options['bottomTabs']
  /**
   * An undefined entry still gets an empty button, so the indexes after it hold.
   */
  tabs: readonly (Tab | undefined)[]
  selected: number
  /**
   * Called on each press, even on the tab already selected.
   */
  onSelect: (index: number) => void
}) {
  // Both hooks come before the return of null, so React meets them in the same order on each
  // render.
  const insets = useSafeAreaInsets()
  // While somebody types, the page needs the room.
  if (useIsLifted()) return null
  return (
    <View
      accessibilityRole="tablist"
      style={[
        styles.bar,
        {
          paddingBottom: insets.bottom,
          backgroundColor: colourOf(bar?.backgroundColor) ?? 'white',
        },
      ]}
    >
      {tabs.map((tab, index) => (
        <TabButton
          // biome-ignore lint/suspicious/noArrayIndexKey: tabs keep their places
          key={index}
          tab={tab ?? {}}
          isSelected={index === selected}
          hasTitle={
            bar?.titleDisplayMode !== 'alwaysHide' &&
            (bar?.titleDisplayMode !== 'showWhenActive' || index === selected)
          }
          onPress={() => onSelect(index)}
        />
      ))}
    </View>
  )
}

function TabButton({
  tab,
  isSelected,
  hasTitle,
  onPress,
}: {
  tab: Tab
  isSelected: boolean
  /**
   * False for all tabs with 'alwaysHide', true for the selected one alone with 'showWhenActive',
   * true for all otherwise.
   */
  hasTitle: boolean
  onPress: () => void
}) {
  // Insets of 25 on every side leave 74 - 25 - 25 = 24, the size used without insets. An empty
  // insets object gives the full 74.
  const {top = 0, bottom = 0, left = 0, right = 0} = tab.iconInsets ?? {}
  const size = tab.iconInsets
    ? {width: PICTURE - left - right, height: PICTURE - top - bottom}
    : {width: ICON, height: ICON}
  return (
    <Pressable
      accessibilityRole="tab"
      aria-selected={isSelected}
      // Its own texts say it all.
      accessibilityLabel={hasTitle && tab.badge ? undefined : tab.text}
      testID={tab.testID}
      onPress={onPress}
      style={styles.tab}
    >
      <View>
        {tab.icon && (
          <Picture
            source={tab.icon}
            fit="contain"
            tint={colourOf(isSelected ? tab.selectedIconColor : tab.iconColor)}
            style={size}
          />
        )}
        {!!tab.badge && (
          <View
            style={[
              styles.badge,
              {backgroundColor: colourOf(tab.badgeColor) ?? '#BB415E'},
            ]}
          >
            <Text style={styles.count}>{tab.badge}</Text>
          </View>
        )}
      </View>
      {hasTitle && (
        <Text
          numberOfLines={1}
          style={{
            fontFamily: tab.fontFamily,
            fontSize: tab.fontSize ?? 11,
            color: colourOf(isSelected ? tab.selectedTextColor : tab.textColor),
          }}
        >
          {tab.text}
        </Text>
      )}
    </Pressable>
  )
}

/**
 * The bottom inset is added below the fixed tab height, so the bar grows by it. A badge with short
 * text is a circle 16 wide; longer text stretches it to a pill.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: 'rgba(27, 73, 102, 0.25)',
  },
  tab: {
    flex: 1,
    height: constants().bottomTabsHeight,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
  },
  badge: {
    position: 'absolute',
    top: -4,
    left: 14,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: {color: 'white', fontSize: 10, fontWeight: '700'},
})
