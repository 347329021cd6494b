/*
 * Lets the player choose one of several contest kinds from a list that unfolds under a field. It
 * remembers the choice and whether the list is open, and reports a choice as an index through
 * goToPage, which the parent uses to turn its pager.
 */
import type {TrackingTabEnum} from '@dfs/enums/entries'
import {AngleUp} from '@dfs/icons/AngleUp'
import {AngleDown} from '@dfs/icons/interface'
import {COLORS} from '@dfs/styles/colors'
import {scaledWidth} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {useWayBack} from '@platform/navigation'
import {Text} from '@platform/primitives'
import {PressableOpacity} from '@platform/primitives/PressableOpacity'
import {whetherChosen} from '@platform/primitives/whetherChosen'
import {useState} from 'react'
import {View} from 'react-native'
import {styles} from '../styles'

/** A drop-down of the kinds of contests. */
export function HistoryTypeSelector({
  tabBarTabs,
  goToPage,
}: {
  tabBarTabs: readonly TrackingTabEnum[]
  goToPage?: (page: number) => void
}) {
  const i18nService = useI18nService()
  // The parent can't set this, so it has to start on page 0 as well, or the label and the page
  // would disagree.
  const [chosen, setChosen] = useState(0)
  const [isOpen, setIsOpen] = useState(false)
  // While the options are open, going back closes them. When they are closed no handler is given.
  useWayBack(isOpen ? () => setIsOpen(false) : undefined)
  const Arrow = isOpen ? AngleUp : AngleDown
  // Accepts undefined because the chosen index may lie outside the given tabs, as with an empty
  // list.
  const labelOf = (tab: TrackingTabEnum | undefined) =>
    i18nService.t(`tracking.tabBar.${tab}`)
  return (
    <View style={styles.selector}>
      <Text style={styles.caption}>
        {i18nService.t('tracking.tabBar.contestType')}
      </Text>
      <PressableOpacity
        aria-expanded={isOpen}
        style={styles.field}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text style={styles.fieldText}>{labelOf(tabBarTabs[chosen])}</Text>
        <Arrow width={scaledWidth(18)} color={COLORS.SECONDARY_TEXT} />
      </PressableOpacity>
      <View style={styles.line} />
      {isOpen && (
        <View style={styles.options}>
          {tabBarTabs.map((tab, index) => (
            <PressableOpacity
              key={tab}
              {...whetherChosen(index === chosen)}
              style={[styles.option, index === chosen && styles.chosen]}
              onPress={() => {
                // Choosing the current kind again also closes the list and reports its index, so
                // goToPage must bear a repeated page.
                setChosen(index)
                setIsOpen(false)
                goToPage?.(index)
              }}
            >
              <Text style={styles.fieldText}>{labelOf(tab)}</Text>
            </PressableOpacity>
          ))}
        </View>
      )}
    </View>
  )
}
