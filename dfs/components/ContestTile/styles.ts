/*
 * Sizes, places and colours for a contest tile: a 304 by 150 frame before scaling, a hero layer
 * that fills it, and texts and badges laid over it. Lengths go through scaledWidth, apart from
 * zeros and the percentages, which follow the parent. The overlays are positioned absolutely, so
 * none pushes another aside and their offsets have to be kept apart by hand. The four prize styles
 * are alternative spots for a prize block, three of them built on the same right-hand placement.
 */
import {FONT_WEIGHTS} from '@dfs/constants/fonts'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import type {ViewStyle} from 'react-native'

/**
 * Shared by the rounded corners and the gaps to the tile's edges, so a change here moves the
 * badges along with the rounding.
 */
const EDGE = scaledWidth(8)

/** Beginning just right of the tile's middle. */
const rightHalf = {
  position: 'absolute',
  left: '50%',
  marginLeft: scaledWidth(15),
  alignItems: 'center',
} satisfies ViewStyle

/**
 * Typography presets are spread in first, so that the weight, spacing and colour after them win.
 * prizeBesideMiddle sets both top and bottom to span the full height; without that, justifyContent
 * would have no spare room to centre in. The subtitle's right inset follows from the countdown: at
 * least 68 wide plus the corner's 8 is 76, so 92 leaves 16 between them before scaling.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    filling: {width: '100%', height: '100%'},
    tile: {
      flexDirection: 'row',
      width: scaledWidth(304),
      height: scaledWidth(150),
      borderRadius: EDGE,
      overflow: 'hidden',
    },
    hero: {
      width: '100%',
      height: '100%',
      borderRadius: EDGE,
      overflow: 'hidden',
    },
    text: {...Typography.BODY_MEDIUM, color: COLORS.TERTIARY_TEXT},
    entries: {
      position: 'absolute',
      right: EDGE,
      bottom: EDGE,
      flexDirection: 'row',
      alignItems: 'center',
      gap: scaledWidth(5),
    },
    corner: {position: 'absolute', top: EDGE, right: EDGE},
    live: {
      paddingHorizontal: EDGE,
      paddingVertical: scaledWidth(2),
      backgroundColor: COLORS.ERROR,
    },
    liveText: {...Typography.LABEL, color: COLORS.WHITE},
    countdown: {
      minWidth: scaledWidth(68),
      minHeight: scaledWidth(18),
      paddingHorizontal: scaledWidth(5),
      justifyContent: 'center',
      borderRightWidth: scaledWidth(5),
      borderRightColor: COLORS.ACCENT_SECONDARY,
      backgroundColor: 'rgba(60, 60, 60, 0.6)',
    },
    subtitle: {
      position: 'absolute',
      top: EDGE,
      left: EDGE,
      // Beside the countdown.
      right: scaledWidth(92),
      textAlign: 'left',
    },
    prizeBesideMiddle: {
      ...rightHalf,
      top: 0,
      bottom: 0,
      justifyContent: 'center',
    },
    prizeAccented: {
      position: 'absolute',
      top: scaledWidth(86),
      alignSelf: 'center',
      alignItems: 'center',
    },
    prizeRaisedHero: {...rightHalf, top: scaledWidth(37)},
    prizeHero: {...rightHalf, top: scaledWidth(48)},
    amount: {
      ...Typography.LARGE_TITLE,
      fontWeight: FONT_WEIGHTS.BOLD,
      letterSpacing: scaledWidth(0.374),
      color: COLORS.TERTIARY_TEXT,
    },
    accentedAmount: {
      ...Typography.MULTI_SPORT_TITLE,
      marginBottom: scaledWidth(6),
      color: COLORS.HERO_PROG_ELIM_ACCENT,
    },
    caption: {
      ...Typography.BODY,
      fontWeight: FONT_WEIGHTS.BOLD,
      lineHeight: scaledWidth(16),
      letterSpacing: scaledWidth(0.65),
      textAlign: 'center',
      color: COLORS.TERTIARY_TEXT,
    },
    guaranteed: {
      ...Typography.SECONDARY,
      fontWeight: FONT_WEIGHTS.BOLD,
      color: COLORS.TERTIARY_TEXT,
      textShadowColor: 'rgba(0, 0, 0, 0.5)',
      textShadowOffset: {width: 0, height: scaledWidth(4)},
      textShadowRadius: scaledWidth(4),
    },
    callToAction: {
      ...Typography.BLOCK_TITLE,
      position: 'absolute',
      bottom: scaledWidth(46),
      width: '100%',
      textAlign: 'center',
      fontWeight: FONT_WEIGHTS.BOLD,
      color: COLORS.TERTIARY_TEXT,
    },
  },
})
