/*
 * Holds the styles for the game score contest screen and its two prize panels. The jackpot and the
 * guaranteed prize start from one shared layout, so a change to it moves both. The default set is
 * followed by a smaller one for a single product, which changes only a few colours.
 */
import {FONT_WEIGHTS} from '@dfs/constants/fonts'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {convertHexToRGBA} from '@dfs/styles/convertHexToRGBA'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import type {ViewStyle} from 'react-native'

/**
 * `satisfies` checks the object yet keeps 'center' as a literal type, so it can still be spread
 * into other styles.
 */
const panel = {
  alignItems: 'center',
  gap: scaledWidth(6),
  width: scaledWidth(343),
  marginVertical: scaledWidth(16),
} satisfies ViewStyle

/**
 * The entries under `appStyles` name only colours; sizes and alignment stand in `defaultStyles`
 * alone. A key used there should match one above.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1, backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND},
    content: {alignItems: 'center', paddingBottom: scaledWidth(32)},
    editing: {
      ...Typography.BODY,
      fontWeight: FONT_WEIGHTS.BOLD,
      marginVertical: scaledWidth(8),
      textAlign: 'center',
    },
    terms: {
      ...Typography.SMALL_HELP,
      width: scaledWidth(343),
      marginTop: scaledWidth(8),
      textAlign: 'center',
    },
    submit: {width: scaledWidth(343)},
    saving: {
      backgroundColor: convertHexToRGBA(COLORS.BASE_CONTAINER_BACKGROUND, 0.7),
    },

    jackpot: {...panel, backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND},
    guaranteed: panel,
    prizeTitle: Typography.TITLE,
    prizeText: {...Typography.BODY, textAlign: 'center'},
    prizeCaption: {...Typography.CAPTION, textAlign: 'center'},
    accent: {color: COLORS.BRAND_PRIMARY},
    divider: {
      width: '100%',
      height: 1,
      marginVertical: scaledWidth(4),
      backgroundColor: COLORS.BASE_BORDER,
    },
  },
  appStyles: {
    [Products.ostrel]: {
      screen: {backgroundColor: COLORS.BASE_BACKGROUND},
      prizeTitle: {color: COLORS.TERTIARY_TEXT},
      prizeText: {color: COLORS.TERTIARY_TEXT},
      prizeCaption: {color: COLORS.TERTIARY_TEXT},
    },
  },
})
