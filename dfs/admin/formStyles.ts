import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/** Of the administrators' pages with a field. */
export const {styles} = combineStyles({
  defaultStyles: {
    screen: {
      flex: 1,
      gap: scaledWidth(16),
      padding: scaledWidth(16),
      backgroundColor: COLORS.BASE_BACKGROUND,
    },
    choices: {flexDirection: 'row', gap: scaledWidth(8)},
    choice: {flex: 1, paddingHorizontal: scaledWidth(4)},
    label: {...Typography.BODY, marginBottom: scaledWidth(4)},
    field: {width: '100%'},
    preview: {
      alignSelf: 'center',
      width: wp(80),
      height: scaledWidth(163),
    },
    waiting: {backgroundColor: COLORS.OVERLAY_OPACITY},
  },
})
