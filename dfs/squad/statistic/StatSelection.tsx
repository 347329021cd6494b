/*
 * Draws a sideways scrolling row of pills, one for each statistic. The parent owns the selected
 * index: a press only reports the index, and the new selection comes back as a prop.
 */
import {PillButton} from '@dfs/components/Buttons/PillButton'
import {useChosenInView} from '@dfs/components/TabBars/useChosenInView'
import type {I18NType} from '@dfs/setup/hostTypes'
import {useI18nService} from '@dfs/useCases/useService'
import {ScrollView} from '@platform/primitives'
import {View} from 'react-native'
import {styles} from './styles'

/** Which statistic the squad is judged on; a single one needs no choice. */
export function StatSelection({
  statistics,
  onPress,
  selectedStatIndex,
}: {
  /**
   * The stat serves as the pill's key, so it must be unique within the list.
   */
  statistics: readonly {stat: string; title?: I18NType}[]
  onPress: (index: number) => void
  selectedStatIndex: number
}) {
  const i18nService = useI18nService()
  // Each pill reports its layout through bringIntoView with its own index. The hook has to run
  // before the return below, which depends on the number of statistics.
  const {scroll, bringIntoView} = useChosenInView(selectedStatIndex)

  if (statistics.length < 2) return null
  return (
    <View>
      <ScrollView
        ref={scroll}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.pills}
      >
        {statistics.map(({stat, title}, index) => (
          <PillButton
            key={stat}
            title={i18nService.tSSR(title)}
            isSelected={index === selectedStatIndex}
            style={styles.pill}
            onLayout={bringIntoView(index)}
            onPress={() => onPress(index)}
          />
        ))}
      </ScrollView>
    </View>
  )
}
