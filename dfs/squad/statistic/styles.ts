/*
 * Holds the styles shared by the components of the statistic page: the pills, the header, the
 * player rows with their tick, and the administrators' icons. The defaults serve all products, and
 * a product's own entry lists just what differs.
 */
import {FONTS} from '@dfs/constants/fonts'
import {Products} from '@dfs/enums/products'
import {ifGestureNavigation} from '@dfs/setup/device'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {PICK_SELECTION} from '@dfs/styles/presets'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * Used for the lower corners of a player in one product. A radius for a single corner wins over
 * borderRadius, so the upper corners keep their 20.
 */
const CORNER = scaledWidth(8)

/**
 * Some figures depend on each other. The tick is 24 wide and stands 26 from the right, so it
 * reaches 50 inwards; the right margin of 56 on the name and the game leaves 6 between them and
 * the tick. Change one and the others must follow. The tick and the icons are positioned
 * absolutely and so take no room from the row, while onLight holds nothing but a colour because it
 * is laid over the other text styles.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    pills: {
      gap: scaledWidth(12),
      paddingTop: scaledWidth(12),
      paddingHorizontal: scaledWidth(16),
    },
    pill: {paddingHorizontal: scaledWidth(16)},

    header: {
      alignItems: 'center',
      paddingVertical: scaledWidth(12),
    },
    games: {marginTop: scaledWidth(12)},
    explainer: {
      ...Typography.PARAGRAPH,
      fontFamily: FONTS.ROBOTO_CONDENSED_BOLD,
      width: scaledWidth(327),
      textAlign: 'center',
    },
    footer: {height: scaledWidth(ifGestureNavigation(32, 16))},

    row: {alignItems: 'center'},
    player: {borderRadius: scaledWidth(20)},
    playerBar: {borderRadius: scaledWidth(20)},
    picked: {...PICK_SELECTION.DROP_SHADOW, shadowRadius: scaledWidth(3)},
    name: {
      ...Typography.TITLE_FONT,
      fontSize: scaledWidth(18),
      marginRight: scaledWidth(56),
      color: COLORS.TERTIARY_TEXT,
    },
    game: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scaledWidth(4),
      marginRight: scaledWidth(56),
    },
    gameText: {
      ...Typography.SUB_TITLE_FONT,
      flexShrink: 1,
      fontSize: scaledWidth(14),
      color: COLORS.TERTIARY_TEXT,
    },
    countdown: {
      fontFamily: FONTS.ROBOTO_MONO_BOLD,
      fontSize: scaledWidth(13),
      color: COLORS.TERTIARY_TEXT,
    },
    onLight: {color: COLORS.PRIMARY_TEXT},
    tick: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      right: scaledWidth(26),
      justifyContent: 'center',
    },
    adminIcons: {
      position: 'absolute',
      top: scaledWidth(4),
      right: scaledWidth(24),
      flexDirection: 'row',
      alignItems: 'center',
      gap: scaledWidth(4),
    },
  },
  appStyles: {
    [Products.ostrel]: {
      player: {
        borderBottomLeftRadius: CORNER,
        borderBottomRightRadius: CORNER,
      },
      name: {color: COLORS.TERTIARY_TEXT},
    },
  },
})
