/*
 * Draws one tab per league and sorts out what a press means: the active tab asks to scroll up,
 * another one asks to be chosen, an inactive one does nothing. The owner holds the chosen index. A
 * hook supplies the ref of the scroll view and a layout handler for each tab, with which the
 * chosen one is brought into view.
 */
import {ImageWrapper} from '@dfs/components/ImageWrapper/ImageWrapper'
import {LeagueFallback} from '@dfs/icons/marks'
import type {I18NType} from '@dfs/setup/hostTypes'
import type {ImageDescriptor} from '@dfs/store/records'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {ScrollView, Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {View} from 'react-native'
import {themedStyles} from './leagueStyles'
import {useChosenInView} from './useChosenInView'

export type LeagueTab = {
  tabTitle?: I18NType
  /**
   * Its fields are spread into the image's props; without an icon nothing is added.
   */
  icon?: ImageDescriptor
  /** "inactive" takes no presses. */
  status?: string
}

/** A row of leagues that scrolls sideways; a single one needs no choice. */
export function LeaguesTabBar({
  fullTabs,
  activeTab,
  onPress,
  scrollToTop,
  flexSelected = false,
}: {
  fullTabs: readonly LeagueTab[]
  /** An index, as in both callbacks. */
  activeTab: number
  onPress: (index: number) => void
  /** The active tab is pressed again. */
  scrollToTop?: (index: number) => void
  /**
   * Changes the look of the active tab only.
   */
  flexSelected?: boolean
}) {
  const i18nService = useI18nService()
  // Called before the early return, so the order of hooks holds when the number of tabs goes from
  // one to two.
  const {scroll, bringIntoView} = useChosenInView(activeTab)

  // Covers an empty list too.
  if (fullTabs.length <= 1) return null
  return (
    <View style={themedStyles.bar}>
      <ScrollView
        ref={scroll}
        horizontal
        accessibilityRole="tablist"
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={themedStyles.content}
      >
        {fullTabs.map(({tabTitle, icon, status}, index) => {
          const isActive = index === activeTab
          const isDisabled = status === 'inactive'
          // The icon takes its colour as a prop, so it is read out of the style. An inactive
          // league that is nevertheless the active tab keeps the normal icon colour.
          const {color} =
            isDisabled && !isActive
              ? themedStyles.disabledIcon
              : themedStyles.icon
          // Later styles win: the flex colours replace the active ones, and a disabled tab's
          // background replaces both. The layout handler is made per index during render, whereas
          // the press handler decides when pressed.
          return (
            <PressableOpacity
              // biome-ignore lint/suspicious/noArrayIndexKey: a tab is known by its place
              key={index}
              accessibilityRole="tab"
              aria-selected={isActive}
              visualDisable={false}
              disabled={isDisabled}
              style={[
                themedStyles.tab,
                isActive && themedStyles.activeTab,
                isActive && flexSelected && themedStyles.flexTab,
                isDisabled && themedStyles.disabledTab,
              ]}
              onLayout={bringIntoView(index)}
              onPress={() => (isActive ? scrollToTop?.(index) : onPress(index))}
            >
              <ImageWrapper
                {...icon}
                width={scaledWidth(20)}
                height={scaledWidth(20)}
                fill={color}
                fallbackComponent={
                  <LeagueFallback width={scaledWidth(20)} fill={color} />
                }
              />
              <Text
                style={[
                  themedStyles.title,
                  isDisabled && themedStyles.disabledTitle,
                ]}
              >
                {i18nService.tSSR(tabTitle)}
              </Text>
            </PressableOpacity>
          )
        })}
      </ScrollView>
    </View>
  )
}
