/*
 * Builds the one style sheet that the wallet's payment screens draw from, made of shared colours,
 * typography and input presets. Sizes pass through scaledWidth, so spacing, corners and the large
 * amount text grow together. What stands under defaultStyles is the common look, and appStyles
 * holds what a single product adds to it: ostrel gets a border around the amount field. The
 * confirmation, PayPal and Interchecks pages share entries such as the title, the amount line and
 * the buttons, so a change made here shows on several pages at once.
 */
import {FONT_WEIGHTS} from '@dfs/constants/fonts'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {convertHexToRGBA} from '@dfs/styles/convertHexToRGBA'
import {Inputs} from '@dfs/styles/presets'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * The column and the button entries both take this width, which keeps a button as wide as the
 * column even where it stands outside one.
 */
const COLUMN = scaledWidth(311)

/** What the screens that move money have in common. */
export const {styles: walletStyles} = combineStyles({
  defaultStyles: {
    screen: {flex: 1, backgroundColor: COLORS.BASE_BACKGROUND},
    content: {flexGrow: 1, paddingBottom: scaledWidth(24)},
    column: {width: COLUMN, alignSelf: 'center'},
    label: {
      ...Typography.LABEL,
      marginBottom: scaledWidth(8),
      color: COLORS.SECONDARY_TEXT,
    },
    amount: {
      ...Typography.INPUT,
      height: scaledWidth(92),
      paddingVertical: 0,
      paddingHorizontal: scaledWidth(8),
      borderRadius: scaledWidth(3),
      backgroundColor: COLORS.BASE_SURFACE,
      fontSize: scaledWidth(60),
      textAlign: 'center',
    },
    wrongAmount: Inputs.ERROR,
    /** What has just moved under the finger. */
    unsettled: {pointerEvents: 'none'},
    method: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      minHeight: scaledWidth(48),
      marginBottom: scaledWidth(12),
      paddingVertical: scaledWidth(5),
      paddingLeft: scaledWidth(6),
      paddingRight: scaledWidth(16),
      borderRadius: scaledWidth(8),
    },
    methodText: {flexShrink: 1, textAlign: 'left'},
    /** Over a screen whose money is on its way. */
    busy: {backgroundColor: convertHexToRGBA(COLORS.BASE_BACKGROUND, 0.7)},
    title: {
      ...Typography.TITLE,
      marginTop: scaledWidth(24),
      marginBottom: scaledWidth(12),
    },
    withdrawing: {
      ...Typography.BODY,
      marginBottom: scaledWidth(24),
      color: COLORS.SECONDARY_TEXT,
      textAlign: 'center',
    },
    withdrawnAmount: {
      fontWeight: FONT_WEIGHTS.BOLD,
      color: COLORS.PRIMARY_TEXT,
    },
    button: {width: COLUMN, marginBottom: scaledWidth(16)},
  },
  appStyles: {
    [Products.ostrel]: {
      amount: {borderWidth: 1, borderColor: COLORS.BASE_BORDER},
    },
  },
})
