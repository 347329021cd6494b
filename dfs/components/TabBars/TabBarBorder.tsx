/*
 * Draws a thin, slightly transparent line across the full width.
 */
import {COLORS} from '@dfs/styles/colors'
import {convertHexToRGBA} from '@dfs/styles/convertHexToRGBA'
import {scaledWidth, wp} from '@dfs/styles/size'
import {StyleSheet, View} from 'react-native'

/** The hairline at the bottom of the tabs' screens. */
export function TabBarBorder() {
  return <View style={styles.line} />
}

/**
 * The automatic top margin takes up the free height of a column, which pushes the line to its
 * bottom.
 */
const styles = StyleSheet.create({
  line: {
    width: wp(100),
    height: scaledWidth(0.5),
    marginTop: 'auto',
    backgroundColor: convertHexToRGBA(COLORS.SECONDARY_TEXT, 0.75),
  },
})
