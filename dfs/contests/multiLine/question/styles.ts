/*
 * Holds the styles of a question's row: the row and its title, the choice buttons with their
 * picked and masked states, and a row of management buttons. The default styles come first, and a
 * second set under one product's key gives new values for some of the same names. Two entries,
 * promoChoice and coverageChoice, are empty by default, so they add nothing except where that
 * product fills them with a border colour.
 */
import {FONTS} from '@dfs/constants/fonts'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {convertHexToRGBA} from '@dfs/styles/convertHexToRGBA'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * Only lastRow uses this, on its two lower corners; the row's hidden overflow then cuts its
 * content along the curve.
 */
const CORNER = scaledWidth(20)
/**
 * At 0.6 opacity the surface colour fades what it covers without hiding it. Both masks that use it
 * let touches through, so a mask alone doesn't stop a press.
 */
const MASK = convertHexToRGBA(COLORS.BASE_SURFACE, 0.6)

/**
 * The border takes its colour in full and the fill takes a quarter of its opacity. There are two
 * parameters because coverage draws them from different colours, while picked passes the same one
 * twice.
 */
const selectedIn = (border: string, color: string) => ({
  borderColor: border,
  backgroundColor: convertHexToRGBA(color, 0.25),
})

/**
 * Widths depend on each other: of the row's 343, borders take 2 and padding 20, which leaves 321;
 * choices of 178 and one gap of 8 leave 135 for the heading, which shrinks its title to fit.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scaledWidth(8),
      width: scaledWidth(343),
      paddingHorizontal: scaledWidth(10),
      overflow: 'hidden',
      borderLeftWidth: scaledWidth(1),
      borderRightWidth: scaledWidth(1),
      borderBottomWidth: scaledWidth(1),
      borderColor: COLORS.BASE_BORDER,
      backgroundColor: COLORS.BASE_SURFACE,
    },
    lastRow: {
      borderBottomLeftRadius: CORNER,
      borderBottomRightRadius: CORNER,
    },
    promo: {
      backgroundColor: COLORS.BASE_SURFACE,
      shadowColor: COLORS.REWARD_PRIMARY,
      shadowRadius: scaledWidth(3),
      shadowOpacity: 1,
    },
    heading: {flex: 1, flexDirection: 'row', alignItems: 'center'},
    title: {
      flexShrink: 1,
      fontFamily: FONTS.ROBOTO_CONDENSED_BOLD,
      fontSize: scaledWidth(15),
      lineHeight: scaledWidth(18),
      color: COLORS.PRIMARY_TEXT,
    },
    emphasis: {color: COLORS.SECONDARY_TEXT},
    reward: {color: COLORS.REWARD_PRIMARY},
    former: {
      fontStyle: 'normal',
      textDecorationLine: 'line-through',
      color: COLORS.WALLET_SECONDARY_TEXT,
    },
    about: {padding: scaledWidth(6)},
    mask: {
      position: 'absolute',
      inset: 0,
      pointerEvents: 'none',
      backgroundColor: MASK,
    },

    choices: {
      flexDirection: 'row',
      gap: scaledWidth(6),
      width: scaledWidth(178),
    },
    place: {flex: 1},
    choice: {
      alignItems: 'center',
      justifyContent: 'center',
      height: scaledWidth(38),
      borderWidth: scaledWidth(1.5),
      borderRadius: scaledWidth(38),
      borderColor: COLORS.PRIMARY_TEXT,
      backgroundColor: COLORS.WHITE,
    },
    promoChoice: {},
    coverageChoice: {},
    picked: selectedIn(COLORS.BRAND_PRIMARY, COLORS.BRAND_PRIMARY),
    coverage: selectedIn(COLORS.BRAND_SECONDARY, COLORS.COVERAGE_LIGHT),
    choiceText: {
      ...Typography.RUBRIC_2,
      fontSize: scaledWidth(14),
      letterSpacing: 0,
      textAlign: 'center',
    },
    side: {color: COLORS.SECONDARY_TEXT},
    choiceMask: {
      position: 'absolute',
      inset: 0,
      borderRadius: scaledWidth(38),
      pointerEvents: 'none',
      backgroundColor: MASK,
    },
    lock: {flex: 1, alignItems: 'center', justifyContent: 'center'},

    management: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      gap: scaledWidth(12),
      padding: scaledWidth(24),
      backgroundColor: COLORS.BASE_SURFACE,
    },
    managementButton: {width: scaledWidth(150)},
  },
  appStyles: {
    [Products.ostrel]: {
      choice: {
        borderRadius: scaledWidth(8),
        borderColor: COLORS.BRAND_PRIMARY,
      },
      promoChoice: {borderColor: COLORS.REWARD_PRIMARY},
      coverageChoice: {borderColor: COLORS.COVERAGE},
    },
  },
})
