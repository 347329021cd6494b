import {PillButton} from '@dfs/components/Buttons/PillButton'
import type {I18NType} from '@dfs/setup/hostTypes'
import {wp} from '@dfs/styles/size'
import {useI18nService} from '@dfs/useCases/useService'
import {ScrollView, type ScrollViewElement} from '@platform/primitives'
import {useRef} from 'react'
import {type LayoutRectangle, View} from 'react-native'
import {styles} from './styles'

/** Which statistic the squad is judged on; a single one needs no choice. */
export function StatSelection({
  statistics,
  onPress,
  selectedStatIndex,
}: {
  statistics: readonly {stat: string; title?: I18NType}[]
  onPress: (index: number) => void
  selectedStatIndex: number
}) {
  const i18nService = useI18nService()
  const scroll = useRef<ScrollViewElement>(null)
  const laidOut = useRef(new Set<number>())

  /** Only once: later the player has scrolled as they like. */
  const bringIntoView = (index: number, {x, width}: LayoutRectangle) => {
    if (laidOut.current.has(index)) return
    laidOut.current.add(index)
    if (index === selectedStatIndex && x + width > wp(100)) {
      scroll.current?.scrollTo({x, animated: true})
    }
  }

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
            onLayout={({nativeEvent}) =>
              bringIntoView(index, nativeEvent.layout)
            }
            onPress={() => onPress(index)}
          />
        ))}
      </ScrollView>
    </View>
  )
}
