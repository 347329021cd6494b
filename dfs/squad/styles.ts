/*
 * Holds the styles of the squad's tiles, of the payout table and of the message with a button that
 * stands in for a failure. The defaults go through a media query sheet, so that some column widths
 * can follow the shape of the screen, and one product then replaces colours, borders and the look
 * of the tiles.
 */
import {FONTS} from '@dfs/constants/fonts'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {convertHexToRGBA} from '@dfs/styles/convertHexToRGBA'
import {PICK_SELECTION} from '@dfs/styles/presets'
import {Ratios} from '@dfs/styles/ratios'
import {scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'

/**
 * Gives the next tile its border at full strength and its ground at a tenth of it, so both change
 * together.
 */
const NEXT = '#64C1ED'

/**
 * The column widths beside a payout must add up to the full row: 50 + 20 + 30 is 100 per cent, and
 * the override for certain screen ratios makes it 55 + 15 + 30, which is 100 again. Whoever
 * changes one column has to change another in the same set. The remove button repeats the tile's
 * upper left radius of 15 to fit its corner. A later tile is faded to 0.4 by default, whereas the
 * product's own entry restores full opacity and marks it by a dark ground instead. The empty
 * litText is a default that only that product fills.
 */
export const {styles} = combineStyles({
  defaultStyles: MediaQueryStyleSheet.create(
    {
      tiles: {
        flexGrow: 1,
        justifyContent: 'center',
        gap: scaledWidth(8),
        // A shadow ends at the edge of what scrolls.
        paddingVertical: scaledWidth(10),
        paddingHorizontal: scaledWidth(16),
      },
      tile: {borderTopLeftRadius: scaledWidth(15)},
      nextTile: PICK_SELECTION.DROP_SHADOW,
      laterTile: {opacity: 0.4},
      remove: {
        position: 'absolute',
        top: 0,
        left: 0,
        alignItems: 'center',
        justifyContent: 'center',
        width: scaledWidth(26),
        height: scaledWidth(26),
        borderTopLeftRadius: scaledWidth(15),
        borderBottomRightRadius: scaledWidth(5),
        backgroundColor: convertHexToRGBA(COLORS.BLACK, 0.8),
      },

      table: {
        alignSelf: 'center',
        minWidth: scaledWidth(215),
        width: scaledWidth(311),
      },
      tableTitle: {
        ...Typography.LABEL,
        marginBottom: scaledWidth(4),
        textAlign: 'center',
        color: COLORS.SECONDARY_TEXT,
      },
      tableRow: {
        flexDirection: 'row',
        borderBottomWidth: scaledWidth(1),
        borderBottomColor: COLORS.BASE_BORDER,
      },
      lastRow: {borderBottomWidth: 0},
      cell: {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        gap: scaledWidth(6),
        paddingVertical: scaledWidth(3),
      },
      litCell: {backgroundColor: COLORS.WHITE},
      range: {flex: 1, minWidth: scaledWidth(80)},
      rangeBesidePayout: {width: '50%'},
      multiplier: {width: '20%'},
      payout: {width: '30%'},
      cellText: {
        fontFamily: FONTS.ROBOTO_CONDENSED_BOLD,
        fontSize: scaledWidth(16),
        lineHeight: scaledWidth(18.75),
        textAlign: 'center',
        color: COLORS.PRIMARY_TEXT,
      },
      litText: {},
      movedText: {color: COLORS.WARNING},
      multiplierText: {color: COLORS.BRAND_PRIMARY},
      payoutText: {color: COLORS.SUCCESS},

      failure: {alignItems: 'center', gap: scaledWidth(12)},
      failureText: {
        ...Typography.BODY,
        width: scaledWidth(311),
        textAlign: 'center',
      },
      button: {width: scaledWidth(311)},
    },
    {
      ...Ratios.NINETEEN_BY_NINE_TO_SIXTEEN_BY_NINE({
        rangeBesidePayout: {width: '55%'},
        multiplier: {width: '15%'},
      }),
    },
  ),
  appStyles: {
    [Products.ostrel]: {
      tile: {
        borderWidth: scaledWidth(1.5),
        borderRadius: scaledWidth(8),
        borderColor: COLORS.LIST_BORDER,
      },
      nextTile: {
        borderColor: NEXT,
        backgroundColor: convertHexToRGBA(NEXT, 0.1),
        shadowColor: '#007AFF',
      },
      laterTile: {opacity: 1, backgroundColor: '#303030'},
      litText: {color: COLORS.TERTIARY_TEXT},
    },
  },
})
