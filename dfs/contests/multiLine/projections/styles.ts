/*
 * Styles the drawer's body around the list of lines. Its height stays between hp(15) and hp(70),
 * and flexShrink lets it give way when space is short.
 */
import {ifGestureNavigation} from '@dfs/setup/device'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {hp, scaledWidth} from '@dfs/styles/size'

export const {styles} = combineStyles({
  defaultStyles: {
    body: {
      minHeight: hp(15),
      maxHeight: hp(70),
      flexShrink: 1,
      paddingBottom: scaledWidth(ifGestureNavigation(24, 20)),
      backgroundColor: COLORS.BASE_SURFACE,
    },
    lines: {alignItems: 'center'},
  },
})
