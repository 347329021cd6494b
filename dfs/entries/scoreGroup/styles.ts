/*
 * Styles for a screen that shows a failure text, or a padded band with a title above a list of
 * user rows. Paddings, gaps and corner radii go through scaledWidth, while border widths stay a
 * literal 1 and don't scale.
 */
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * Typography presets are spread first, so a key written after one, such as textAlign, wins over
 * the same key in the preset.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1, backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND},
    failure: {
      ...Typography.BODY,
      marginTop: scaledWidth(90),
      marginHorizontal: scaledWidth(32),
      textAlign: 'center',
    },
    band: {padding: scaledWidth(16)},
    title: {...Typography.BLOCK_TITLE, textAlign: 'center'},
    list: {paddingHorizontal: scaledWidth(16), paddingBottom: scaledWidth(16)},
    user: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scaledWidth(12),
      marginBottom: scaledWidth(8),
      padding: scaledWidth(12),
      borderWidth: 1,
      borderColor: COLORS.BASE_BORDER,
      borderRadius: scaledWidth(8),
      backgroundColor: COLORS.BASE_SURFACE,
    },
    avatar: {
      margin: 0,
      borderWidth: 1,
      borderColor: COLORS.BASE_BORDER,
      borderRadius: scaledWidth(26),
    },
    name: {...Typography.BODY, flex: 1},
  },
})
