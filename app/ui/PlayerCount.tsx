/*
 * Shows a two-person icon with a formatted number beside it. The row is one element to a screen
 * reader, which reads the translated label instead of the bare digits. While the count is
 * undefined, the row is still laid out but hidden from screen readers, and the style helper is
 * told that the number isn't known.
 */
import {formatNumber} from '@app/domain/money'
import {Colors} from '@app/theme/Colors'
import {text} from '@app/theme/look'
import {useI18n} from '@services/i18n/useI18n'
import {StyleSheet, View} from 'react-native'
import Svg, {Path} from 'react-native-svg'
import {PeltoText} from './PeltoText'
import {StyleUtil} from './StyleUtil'

/** How many take part. An unknown number keeps its place. */
export function PlayerCount({count}: {count: number | undefined}) {
  // Only undefined counts as unknown: a count of 0 is a known number and is announced.
  const i18n = useI18n()
  return (
    <View
      accessible
      accessibilityLabel={i18n.t('lobby.home.players', {count})}
      aria-hidden={count === undefined}
      style={StyleUtil.playerCountViewStyle(styles.row, count !== undefined)}
    >
      <Svg width={22} height={18} viewBox="0 0 22 18" fill={Colors.white}>
        <Path d="M8 9a4 4 0 1 0 0-8 4 4 0 0 0 0 8zM0 17c0-4 3.4-6.5 8-6.5s8 2.5 8 6.5z" />
        <Path d="M13.6 8.6a4 4 0 0 0 0-7.2 3.8 3.8 0 1 1 0 7.2zM17.8 17c0-2.7-1-4.8-2.8-6.2 4.2.2 7 2.6 7 6.2z" />
      </Svg>
      <PeltoText style={styles.count} overrideText={formatNumber(count)} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {alignItems: 'center', flexDirection: 'row', gap: 6},
  count: {...text.label, color: Colors.white},
})
