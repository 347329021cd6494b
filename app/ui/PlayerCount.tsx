import {formatNumber} from '@app/domain/money'
import {Colors} from '@app/theme/Colors'
import {type as text} from '@app/theme/look'
import {StyleSheet, View} from 'react-native'
import Svg, {Path} from 'react-native-svg'
import {PeltoText} from './PeltoText'

/** How many take part. An unknown number keeps its place. */
export function PlayerCount({
  count,
  color = Colors.white,
}: {
  count: number | undefined
  color?: string
}) {
  return (
    <View
      accessible
      accessibilityLabel={`${formatNumber(count)} players`}
      style={[styles.row, count === undefined && styles.hidden]}
    >
      <Svg width={22} height={18} viewBox="0 0 22 18" fill={color}>
        <Path d="M8 9a4 4 0 1 0 0-8 4 4 0 0 0 0 8zM0 17c0-4 3.4-6.5 8-6.5s8 2.5 8 6.5z" />
        <Path d="M13.6 8.6a4 4 0 0 0 0-7.2 3.8 3.8 0 1 1 0 7.2zM17.8 17c0-2.7-1-4.8-2.8-6.2 4.2.2 7 2.6 7 6.2z" />
      </Svg>
      <PeltoText
        style={[text.label, {color}]}
        overrideText={formatNumber(count)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {alignItems: 'center', flexDirection: 'row', gap: 6},
  hidden: {opacity: 0},
})
