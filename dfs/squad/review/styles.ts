/*
 * Lays out the review screen: the growing entry area pushes tiles and panel apart, so the panel
 * sits at the bottom when there is room, and everything scrolls when there isn't. The resting
 * style takes touches away from that area while an entry is being placed.
 */
import {FONTS} from '@dfs/constants/fonts'
import {ifGestureNavigation} from '@dfs/setup/device'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * The tooltip's width of 180 belongs with the 132 that FeeHeader subtracts for its left edge, so
 * change them together. A row of pills holds six at most: 6 × 44 + 5 × 6 = 294 fits into 343,
 * whereas a seventh makes 344 and wraps.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1, backgroundColor: COLORS.BASE_BACKGROUND},
    scrolled: {flexGrow: 1},
    entry: {flexGrow: 1, justifyContent: 'space-between'},
    resting: {pointerEvents: 'none'},

    panel: {
      alignItems: 'center',
      gap: scaledWidth(12),
      paddingTop: scaledWidth(16),
      paddingBottom: scaledWidth(ifGestureNavigation(32, 16)),
      borderTopLeftRadius: scaledWidth(16),
      borderTopRightRadius: scaledWidth(16),
      backgroundColor: COLORS.BASE_SURFACE,
    },
    feeHeader: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scaledWidth(8),
      zIndex: 1,
    },
    label: {...Typography.LABEL, color: COLORS.SECONDARY_TEXT},
    tooltip: {
      position: 'absolute',
      bottom: '100%',
      width: scaledWidth(180),
    },

    fee: {
      fontFamily: FONTS.ROBOTO_CONDENSED_BOLD,
      fontSize: scaledWidth(48),
      lineHeight: scaledWidth(54),
      color: COLORS.PRIMARY_TEXT,
    },
    pills: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      gap: scaledWidth(6),
      width: scaledWidth(343),
    },
    pill: {
      flexGrow: 1,
      minWidth: scaledWidth(44),
      paddingHorizontal: scaledWidth(6),
    },
    waiting: {width: scaledWidth(311), height: scaledWidth(117)},
    amount: {
      minWidth: scaledWidth(20),
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    custom: {alignItems: 'center', gap: scaledWidth(12)},
    button: {width: scaledWidth(311)},
  },
})
