import {ifGestureNavigation} from '@dfs/setup/device'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {DROP_SHADOW} from '@dfs/styles/presets'
import {hp, scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

const CORNER = scaledWidth(24)

export const {styles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1},
    above: {flex: 1},
    head: {
      ...DROP_SHADOW,
      shadowColor: COLORS.SHADOW,
      shadowOffset: {width: 0, height: -scaledWidth(3)},
      shadowOpacity: 0.25,
      borderTopLeftRadius: CORNER,
      borderTopRightRadius: CORNER,
      backgroundColor: COLORS.BASE_SURFACE,
    },
    titleBar: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingTop: scaledWidth(16),
      paddingHorizontal: scaledWidth(16),
    },
    side: {flex: 1, alignItems: 'flex-start'},
    title: Typography.TITLE,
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
