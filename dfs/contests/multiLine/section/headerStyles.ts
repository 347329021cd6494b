/*
 * Holds the styles for a player's bar and for the promotion title, tab and shadow around it. Sizes
 * go through scaledWidth, so they keep their proportions to one another. `onTeam` and
 * `besideCross` each set a single property and are laid over the text styles, so they must come
 * after them in a style array.
 */
import {FONTS} from '@dfs/constants/fonts'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * Shared by the bar, the shadow and the tab, whose rounded corners have to coincide.
 */
const CORNER = scaledWidth(20)

/**
 * `promoTab` is placed from the bottom: 67 of offset and 18 of its own height make 85, the height
 * of the full bar in PlayerSectionBar. Change one of these numbers and the tab no longer meets the
 * bar's top edge.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    header: {
      alignSelf: 'center',
      width: scaledWidth(343),
      marginTop: scaledWidth(16),
    },
    bar: {
      borderWidth: scaledWidth(1),
      borderColor: COLORS.BASE_BORDER,
      borderTopLeftRadius: CORNER,
      borderTopRightRadius: CORNER,
    },
    name: {
      ...Typography.TITLE_FONT,
      fontSize: scaledWidth(18),
      color: COLORS.PRIMARY_TEXT,
    },
    game: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scaledWidth(4),
      opacity: 0.7,
    },
    gameText: {
      ...Typography.SUB_TITLE_FONT,
      flexShrink: 1,
      fontSize: scaledWidth(14),
      color: COLORS.PRIMARY_TEXT,
    },
    countdown: {
      fontFamily: FONTS.ROBOTO_MONO_BOLD,
      fontSize: scaledWidth(13),
      color: COLORS.PRIMARY_TEXT,
    },
    // Among the chosen ones, a round cross stands at the end of each.
    besideCross: {marginRight: scaledWidth(26)},
    onTeam: {color: COLORS.TERTIARY_TEXT},
    promoTitle: {
      height: scaledWidth(56),
      alignItems: 'center',
      justifyContent: 'center',
    },
    promoText: {
      ...Typography.TITLE_FONT,
      textAlign: 'center',
      color: COLORS.REWARD_PRIMARY,
    },
    promoShadow: {
      borderTopLeftRadius: CORNER,
      borderTopRightRadius: CORNER,
      backgroundColor: COLORS.BASE_SURFACE,
      shadowColor: COLORS.REWARD_PRIMARY,
      shadowRadius: scaledWidth(3),
      shadowOpacity: 1,
    },
    promoTab: {
      position: 'absolute',
      right: 0,
      bottom: scaledWidth(85 - 18),
      paddingHorizontal: scaledWidth(10),
      height: scaledWidth(18),
      justifyContent: 'center',
      borderTopRightRadius: CORNER,
      borderBottomLeftRadius: scaledWidth(8),
      backgroundColor: COLORS.REWARD_PRIMARY,
    },
    promoTabText: {...Typography.LABEL, fontSize: scaledWidth(11)},
  },
})
