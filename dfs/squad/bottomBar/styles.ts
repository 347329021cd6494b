/*
 * Styles for the bar that holds the squad below the contest, with one colour changed for a
 * product.
 */
import {Products} from '@dfs/enums/products'
import {ifGestureNavigation} from '@dfs/setup/device'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * Both the border's width and the overhang on each side, so the two must change together. At 4 on
 * a 375 wide screen, the bar runs from -4 to 379: the side borders fall outside and the content
 * spans 0 to 375.
 */
const EDGE = scaledWidth(4)

/**
 * `flexGrow: 0` keeps the scroll view from stretching past its content, as it would by default.
 * `clear` is positioned absolutely so that the title stays centred across the full width.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    bar: {
      // Its sides lie just outside the screen.
      width: wp(100) + 2 * EDGE,
      marginLeft: -EDGE,
      flexGrow: 0,
      borderWidth: EDGE,
      borderBottomWidth: 0,
      borderTopLeftRadius: scaledWidth(16),
      borderTopRightRadius: scaledWidth(16),
      borderColor: COLORS.BASE_BORDER,
      backgroundColor: COLORS.BASE_SURFACE,
    },
    squad: {
      gap: scaledWidth(6),
      paddingTop: scaledWidth(12),
      paddingBottom: scaledWidth(ifGestureNavigation(32, 16)),
    },
    header: {justifyContent: 'center', minHeight: scaledWidth(16)},
    title: {
      ...Typography.LABEL,
      textAlign: 'center',
      color: COLORS.SECONDARY_TEXT,
    },
    clear: {position: 'absolute', right: scaledWidth(16)},
    clearText: {...Typography.ALT_TEXT_LINK, color: COLORS.SECONDARY_TEXT},
    problem: {
      ...Typography.BODY,
      alignSelf: 'center',
      width: scaledWidth(327),
      textAlign: 'center',
      color: COLORS.ERROR,
    },
    waiting: {height: scaledWidth(117)},
    submit: {
      alignSelf: 'center',
      width: scaledWidth(311),
      marginTop: scaledWidth(6),
    },
  },
  appStyles: {
    [Products.ostrel]: {clearText: {color: COLORS.PRIMARY_TEXT}},
  },
})
