// No screen uses it.

import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * `withTools` sets nothing but a minimum height, twice that of `header`, so it has to be combined
 * with it and come later in the array. `separator` is all that OverUnderQuestionV2 draws for a
 * question.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    header: {
      justifyContent: 'center',
      width: '100%',
      minHeight: scaledWidth(46),
      paddingHorizontal: scaledWidth(16),
      backgroundColor: COLORS.BASE_SURFACE,
    },
    withTools: {minHeight: scaledWidth(92)},
    titleRow: {flexDirection: 'row', alignItems: 'center'},
    title: {flex: 1, alignItems: 'center'},
    name: {...Typography.TITLE_FONT, color: COLORS.PRIMARY_TEXT},
    time: {...Typography.SUB_TITLE, color: COLORS.SECONDARY_TEXT},
    separator: {height: scaledWidth(1.5), backgroundColor: COLORS.BASE_BORDER},
  },
})
