/*
 * Holds the styles of the whole review screen, from the list of picks to the panel with fees,
 * prize types and buttons. The height is shared out by flex: the list takes the free room, while
 * the sliding part and the panel are as tall as their content and may shrink. When room is short,
 * the shrinking reaches the panel's scrolling part, and the button below stays visible. That needs
 * flexShrink on both slide and panel, since React Native views don't shrink by default.
 */
import {FONTS} from '@dfs/constants/fonts'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {convertHexToRGBA} from '@dfs/styles/convertHexToRGBA'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {isBrowser} from '@platform/device/os'

/**
 * One colour serves for both border and fill, the fill at a quarter of its opacity, so the texts
 * on it stay readable. The result is laid over prizeType, whose border width it keeps; a chosen
 * box therefore has the same size as the other one and nothing moves when the choice changes.
 */
const chosenIn = (color: string) => ({
  borderColor: color,
  backgroundColor: convertHexToRGBA(color, 0.25),
})

/**
 * Several sizes must change together. Two prize types of 156 and their gap of 12 make 324, the
 * width of the fee box, the pills and the button. The negative margin of choices cancels the
 * panel's padding of 16, so the scrolling part reaches both edges. The circle of 16 has 13 inside
 * its border, which leaves 2 around the dot of 9. With opacity 0, the invisible style hides the
 * text before an empty fee but keeps its room, so the field doesn't jump when typing starts.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1, backgroundColor: COLORS.BASE_BACKGROUND},
    waiting: {flex: 1},
    entry: {flex: 1, overflow: 'hidden'},
    resting: {pointerEvents: 'none'},
    clear: {
      ...Typography.ALT_TEXT_LINK,
      textAlign: 'center',
      color: COLORS.PRIMARY_TEXT,
    },

    picks: {
      flex: 1,
      // In a browser on a phone turned sideways, the panel would take all the room.
      ...(isBrowser && {minHeight: scaledWidth(88)}),
    },
    pickList: {alignItems: 'center', paddingBottom: scaledWidth(16)},
    remove: {
      position: 'absolute',
      top: scaledWidth(16 + 8),
      right: scaledWidth(8),
      alignItems: 'center',
      justifyContent: 'center',
      width: scaledWidth(24),
      height: scaledWidth(24),
      borderRadius: scaledWidth(12),
      backgroundColor: convertHexToRGBA(COLORS.WHITE, 0.8),
    },

    slide: {flexShrink: 1},
    panel: {
      flexShrink: 1,
      alignItems: 'center',
      gap: scaledWidth(10),
      paddingTop: scaledWidth(12),
      paddingHorizontal: scaledWidth(16),
      borderTopLeftRadius: scaledWidth(24),
      borderTopRightRadius: scaledWidth(24),
      backgroundColor: COLORS.BASE_SURFACE,
      boxShadow: `0px ${-scaledWidth(2)}px ${scaledWidth(8)}px rgba(0,0,0,0.18)`,
    },
    // Beside a keyboard on a small phone they scroll, so that the button stays in sight.
    choices: {
      flexGrow: 0,
      alignSelf: 'stretch',
      marginHorizontal: -scaledWidth(16),
    },
    choiceList: {alignItems: 'center', gap: scaledWidth(10)},
    problem: {
      ...Typography.RUBRIC_2,
      letterSpacing: 0,
      textAlign: 'center',
      color: COLORS.ERROR,
    },
    balance: {...Typography.BODY_MEDIUM, color: COLORS.SECONDARY_TEXT},

    fee: {
      flexDirection: 'row',
      alignItems: 'center',
      width: scaledWidth(324),
      height: scaledWidth(62),
      borderWidth: scaledWidth(1.5),
      borderRadius: scaledWidth(12),
      borderColor: COLORS.PRIMARY_TEXT,
      backgroundColor: COLORS.WHITE,
    },
    chosenFee: {borderColor: COLORS.BRAND_PRIMARY_SHADE_1},
    feeHalf: {flex: 1, alignItems: 'center', justifyContent: 'center'},
    label: {...Typography.LABEL, color: COLORS.SECONDARY_TEXT},
    exceeded: {color: COLORS.ERROR},
    input: {marginBottom: 0},
    inputText: {
      fontFamily: FONTS.ROBOTO_CONDENSED_BOLD,
      fontSize: scaledWidth(26),
      minWidth: scaledWidth(20),
      height: scaledWidth(34),
      lineHeight: scaledWidth(34),
      // Android leaves space around a text to type.
      paddingVertical: 0,
      includeFontPadding: false,
      // The box around it shows the focus.
      ...(isBrowser && ({outlineStyle: 'none'} as object)),
    },
    invisible: {opacity: 0},
    payout: {
      fontFamily: FONTS.ROBOTO_CONDENSED_BOLD,
      fontSize: scaledWidth(26),
      lineHeight: scaledWidth(34),
      color: COLORS.SUCCESS,
    },

    pills: {
      flexDirection: 'row',
      gap: scaledWidth(12),
      width: scaledWidth(324),
    },
    pill: {flex: 1},

    prizeTypes: {flexDirection: 'row', gap: scaledWidth(12)},
    prizeType: {
      width: scaledWidth(156),
      minHeight: scaledWidth(95),
      padding: scaledWidth(8),
      borderWidth: scaledWidth(2.5),
      borderRadius: scaledWidth(12),
      borderColor: COLORS.BASE_BORDER,
      backgroundColor: COLORS.WHITE,
    },
    chosenPrizeType: chosenIn(COLORS.BRAND_PRIMARY),
    chosenCoverage: chosenIn(COLORS.COVERAGE_LIGHT),
    prizeTitle: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scaledWidth(6),
      marginBottom: scaledWidth(4),
    },
    prizeName: {...Typography.TITLE_FONT, color: COLORS.PRIMARY_TEXT},
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: scaledWidth(16),
      height: scaledWidth(16),
      borderWidth: scaledWidth(1.5),
      borderRadius: scaledWidth(8),
      borderColor: COLORS.BRAND_PRIMARY,
    },
    coverageCircle: {borderColor: COLORS.COVERAGE_LIGHT},
    dot: {
      width: scaledWidth(9),
      height: scaledWidth(9),
      borderRadius: scaledWidth(5),
      backgroundColor: COLORS.BRAND_PRIMARY,
    },
    coverageDot: {backgroundColor: COLORS.COVERAGE_LIGHT},
    payoutLine: {
      ...Typography.SUB_TITLE_FONT,
      fontSize: scaledWidth(14),
      lineHeight: scaledWidth(18),
      color: COLORS.PRIMARY_TEXT,
    },
    multiple: {fontFamily: FONTS.ROBOTO_CONDENSED_BOLD},

    note: {...Typography.SMALL_HELP, textAlign: 'center'},
    button: {width: scaledWidth(324)},
    coverageButton: {backgroundColor: COLORS.COVERAGE_LIGHT},
    failureTitle: Typography.TITLE,
    failureText: {...Typography.BODY, textAlign: 'center'},
  },
})
