/*
 * Puts a pick'em entry's standing and score on one line, with its indicator box at the end.
 */
import type {EntryIndicator} from '@dfs/enums/entries'
import type {I18NType} from '@dfs/setup/hostTypes'
import {useI18nService} from '@dfs/useCases/useService'
import {Text} from '@platform/primitives'
import {View} from 'react-native'
import {Indicator} from './Indicator'
import {styles} from './styles'

export function PickEmResultsBar({
  standing,
  score,
  indicator,
}: {
  /**
   * Standing and score may each be missing. The spacer between them needs both, so a single text
   * doesn't end or begin with a stray separator.
   */
  standing?: I18NType
  score?: I18NType
  indicator?: EntryIndicator
}) {
  const i18nService = useI18nService()
  return (
    <View style={styles.results}>
      <View style={styles.standing}>
        <Text style={styles.standingText}>{i18nService.tSSR(standing)}</Text>
        {!!standing && !!score && (
          <Text style={[styles.standingText, styles.spacer]}>
            {i18nService.t('entries.header.spacer')}
          </Text>
        )}
        <Text style={styles.standingText}>{i18nService.tSSR(score)}</Text>
      </View>
      <Indicator indicator={indicator} />
    </View>
  )
}
