// No screen uses it.

import {StyleSheet, View} from 'react-native'
import {Tab, type TabIcon} from './Tab'

type PagerState = {
  /** The current page's index. */
  activeTab?: number
  goToPage?: (page: number) => void
}

/** The row of tabs that a pager asks for. */
export const renderTabBar =
  ({tabs}: {tabs: readonly {id: string; icon: TabIcon; i18nKey: string}[]}) =>
  ({activeTab = 0, goToPage}: PagerState) => (
    <View style={styles.row}>
      {tabs.map(({id, icon, i18nKey}, index) => (
        <Tab
          key={id}
          type={id}
          activeTab={tabs[activeTab]?.id}
          Icon={icon}
          i18nKey={i18nKey}
          onPress={() => goToPage?.(index)}
        />
      ))}
    </View>
  )

const styles = StyleSheet.create({
  row: {flexDirection: 'row', width: '100%', aspectRatio: 375 / 67},
})
