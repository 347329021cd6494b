/*
 * Holds the styles shared by the badges of accepted cards, the row of a saved card and its
 * security code field. One product adds a border to the badges. Where a style spreads presets,
 * they come first, so the properties after them win.
 */
import {FONT_WEIGHTS} from '@dfs/constants/fonts'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {Inputs} from '@dfs/styles/presets'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'

/**
 * The details have a width but may shrink, so they give way on a narrow row instead of pushing the
 * buttons out, while the card takes the room that the actions leave. The deposit button clears its
 * vertical padding, which would take from its fixed height and leave less for the label. The
 * faint, expired and wrongCode entries hold just what changes and are laid over a base style, so
 * they must come after it in the style array.
 */
export const {styles} = combineStyles({
  defaultStyles: {
    accepted: {flexDirection: 'row', justifyContent: 'center'},
    badge: {marginHorizontal: scaledWidth(2)},
    faint: {opacity: 0.33},

    row: {
      flexDirection: 'row',
      marginHorizontal: scaledWidth(10),
      padding: scaledWidth(10),
      borderBottomWidth: 1,
      borderBottomColor: COLORS.BASE_BORDER,
      borderRadius: scaledWidth(3),
      backgroundColor: COLORS.BASE_SURFACE,
    },
    card: {flex: 1},
    cardLine: {flexDirection: 'row'},
    details: {
      flexShrink: 1,
      width: scaledWidth(257),
      marginLeft: scaledWidth(10),
    },
    numberLine: {flexDirection: 'row', alignItems: 'center'},
    brand: {marginRight: scaledWidth(10)},
    number: {...Typography.BODY, fontWeight: FONT_WEIGHTS.SEMI_BOLD},
    expiry: {
      ...Typography.BODY,
      fontWeight: FONT_WEIGHTS.SEMI_BOLD,
      fontSize: scaledWidth(15),
      color: COLORS.SECONDARY_TEXT,
    },
    expired: {color: COLORS.ERROR_ON_DARK},
    notice: {
      ...Typography.CAPTION,
      fontWeight: FONT_WEIGHTS.MEDIUM,
      marginTop: scaledWidth(10),
      color: COLORS.ERROR_ON_DARK,
    },

    code: {marginTop: scaledWidth(16), marginLeft: scaledWidth(34)},
    codeRow: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scaledWidth(10),
    },
    codeInput: {
      ...Typography.INPUT,
      ...Inputs.BASE,
      width: scaledWidth(72),
      backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND,
    },
    wrongCode: Inputs.ERROR,

    actions: {alignItems: 'flex-end', gap: scaledWidth(12)},
    deposit: {
      width: scaledWidth(90),
      height: scaledWidth(35),
      paddingVertical: 0,
      borderRadius: scaledWidth(4),
    },
    depositText: {fontSize: scaledWidth(14)},
  },
  appStyles: {
    [Products.ostrel]: {
      badge: {
        borderWidth: 1,
        borderColor: COLORS.BASE_BORDER,
        borderRadius: scaledWidth(3),
      },
    },
  },
})
