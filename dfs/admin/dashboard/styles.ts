/*
 * Styles shared by the two dashboards; tiles wrap onto new lines, spread evenly across each, and
 * `rowGap` separates only the lines.
 */
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'

export const {styles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1, backgroundColor: COLORS.BASE_BACKGROUND},
    content: {paddingBottom: scaledWidth(16)},
    tiles: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-evenly',
      rowGap: scaledWidth(12),
      paddingVertical: scaledWidth(16),
    },
  },
})
