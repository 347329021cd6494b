/*
 * Draws one figure of the table, centred in a box of the height that the caller gives. Text is
 * held to one line, since a second one wouldn't fit a row that must line up with its neighbours.
 */
import {text} from '@app/theme/look'
import {Text} from '@platform/primitives'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'

export function ScrollingCell({
  content,
  styles: given,
  rowHeight,
  lastColumn = false,
}: {
  content: number | string | undefined
  styles?: StyleProp<ViewStyle>
  rowHeight: number
  lastColumn?: boolean
}) {
  // Later styles win, so the caller's own come last.
  return (
    <View
      style={[
        styles.cell,
        {height: rowHeight},
        lastColumn && styles.last,
        given,
      ]}
    >
      <Text numberOfLines={1} style={styles.text}>
        {content}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  cell: {alignItems: 'center', justifyContent: 'center'},
  last: {borderBottomRightRadius: 10, borderTopRightRadius: 10},
  text: {...text.body, fontSize: 15, lineHeight: 19},
})
