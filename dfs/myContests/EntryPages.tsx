/*
 * Puts two ready-made pages behind two tabs. One page index, kept here, marks the active tab and
 * tells the pager what to show.
 */
import {Pager} from '@dfs/components/Pager/Pager'
import {TrackingTabEnum} from '@dfs/enums/entries'
import {type ReactElement, useState} from 'react'
import {View} from 'react-native'
import {styles} from './styles'
import {TrackingTabBarItem} from './TrackingTabBarItem'

/**
 * The order must match the pager's children below, as a tab's index is also its page: 0 for the
 * open entries, 1 for the history.
 */
const TABS = [
  TrackingTabEnum.OPEN_CONTESTS,
  TrackingTabEnum.CONTEST_HISTORY,
] as const

/** The open entries and the earlier ones, each behind its tab. */
export function EntryPages({
  open,
  history,
}: {
  open: ReactElement
  history: ReactElement
}) {
  // Changed by a press on a tab and by nothing else, since the pager is given no way to report a
  // page back.
  const [page, setPage] = useState(0)
  return (
    <>
      <View accessibilityRole="tablist" style={styles.tabs}>
        {TABS.map((tab, index) => (
          <TrackingTabBarItem
            key={tab}
            type={tab}
            activeTab={TABS[page]}
            onPress={() => setPage(index)}
          />
        ))}
      </View>
      <Pager buildsAll page={page}>
        <View key="open" style={styles.screen}>
          {open}
        </View>
        <View key="history" style={styles.screen}>
          {history}
        </View>
      </Pager>
    </>
  )
}
