/*
 * Draws a people icon and a formatted number in one colour. While the number is unknown the row is
 * transparent but keeps its place in the layout.
 */
import {Text} from '@platform/primitives'
import {StyleSheet, View} from 'react-native'
import {People} from '../drawings/marks'
import {formatPlayerPickCount} from '../formats/formatters'
import {wpPixels} from '../theme/sizes'

/** How many players have chosen a side; an empty place while nobody knows. */
export const PlayerPicks = ({
  count,
  color,
}: {
  /**
   * Zero is a known count and stays visible; undefined is what hides the row.
   */
  count: number | undefined
  color: string
}) => (
  <View style={[styles.row, count === undefined && styles.unknown]}>
    <People color={color} />
    <Text style={[styles.count, {color}]}>{formatPlayerPickCount(count)}</Text>
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  unknown: {opacity: 0},
  count: {fontSize: wpPixels(16), fontWeight: '700'},
})
