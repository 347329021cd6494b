/*
 * Draws a shadowed box with the squad's title, coloured by the indicator, and adds a badge for a
 * win.
 */
import {Indicator} from '@dfs/components/EntryTile/Indicator'
import {FixedShadow} from '@dfs/components/FixedShadow/FixedShadow'
import {EntryIndicator} from '@dfs/enums/entries'
import type {I18NType} from '@dfs/setup/hostTypes'
import {getColorsForIndicator} from '@dfs/styles/resultColors'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {themedStyles} from '../entryStyles'

/** What the squad has reached together. */
export function SquadSummary({
  title,
  indicator = EntryIndicator.none,
}: {
  title?: I18NType
  /**
   * An entry without a summary arrives here without an indicator. The default turns that into
   * none, for which no box is drawn; null would not be replaced.
   */
  indicator?: EntryIndicator
}) {
  const i18nService = useI18nService()
  if (indicator === EntryIndicator.none) return null
  const {shadowStyle} = getColorsForIndicator(indicator)
  return (
    <FixedShadow style={[themedStyles.squadSummary, shadowStyle]}>
      <Text style={themedStyles.title}>{i18nService.tSSR(title)}</Text>
      {indicator === EntryIndicator.win && (
        <View style={themedStyles.squadBadge}>
          <Indicator indicator={indicator} />
        </View>
      )}
    </FixedShadow>
  )
}
