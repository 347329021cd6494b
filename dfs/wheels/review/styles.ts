/*
 * Lays out the review screen: a list of picks that takes the free height, and under it a panel
 * with the stake tiles and the field for a custom amount. The base styles go through
 * MediaQueryStyleSheet, which adds overrides for certain screen ratios, and combineStyles then
 * joins the result with the overrides of one product.
 */
import {Products} from '@dfs/enums/products'
import {ifGestureNavigation} from '@dfs/setup/device'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {convertHexToRGBA} from '@dfs/styles/convertHexToRGBA'
import {Ratios} from '@dfs/styles/ratios'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {isBrowser} from '@platform/device/os'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'

/**
 * Used for both ratio groups below, where a tile goes from 68 scaled units to 64. The key has to
 * match the name of the base style it overrides.
 */
const short = {tile: {height: scaledWidth(64)}}

/**
 * At a scale of 1, a tile takes 152 plus twice 3.5 of margin, which is 159, so two make 318 and
 * fit the row of 320 while a third wraps. The half point taken off each margin leaves room for
 * rounding, which could otherwise push the second tile down. A wide tile takes 319 and fills a row
 * alone. The panel is 8 wider than the screen and starts 4 to the left, so its side borders fall
 * outside and just the top one shows. The waiting box has the width of a tile row and the height
 * of a tile.
 */
export const {styles} = combineStyles({
  defaultStyles: MediaQueryStyleSheet.create(
    {
      screen: {flex: 1, backgroundColor: COLORS.BASE_BACKGROUND},
      picks: {
        flex: 1,
        // In a browser on a phone turned sideways, the panel would take all the room.
        ...(isBrowser && {minHeight: scaledWidth(88)}),
      },
      pickList: {
        alignItems: 'center',
        gap: scaledWidth(12),
        paddingVertical: scaledWidth(16),
      },
      resting: {pointerEvents: 'none'},
      morePicks: {
        ...Typography.TITLE,
        lineHeight: scaledWidth(28),
        marginVertical: scaledWidth(12),
      },
      button: {width: scaledWidth(311)},

      panel: {
        flexShrink: 1,
        alignItems: 'center',
        gap: scaledWidth(14),
        width: wp(100) + 8,
        marginLeft: -4,
        paddingTop: scaledWidth(16),
        paddingBottom: scaledWidth(ifGestureNavigation(32, 16)),
        borderWidth: 4,
        borderBottomWidth: 0,
        borderTopLeftRadius: scaledWidth(24),
        borderTopRightRadius: scaledWidth(24),
        borderColor: COLORS.BASE_BACKGROUND,
        backgroundColor: COLORS.BASE_SURFACE,
      },
      panelHeader: {
        // Over the amounts, for the hint.
        zIndex: 1,
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        width: scaledWidth(312),
        minHeight: scaledWidth(24),
      },
      back: {position: 'absolute', left: 0},
      label: {...Typography.LABEL, color: COLORS.PRIMARY_TEXT},
      info: {position: 'absolute', right: 0},
      hint: {
        position: 'absolute',
        right: -scaledWidth(26),
        bottom: scaledWidth(24),
        width: scaledWidth(210),
      },
      bubble: {},
      amounts: {flexGrow: 0},
      waiting: {width: scaledWidth(320), height: scaledWidth(68)},

      tiles: {
        flexDirection: 'row',
        flexWrap: 'wrap',
        justifyContent: 'center',
        width: scaledWidth(320),
      },
      tile: {
        alignItems: 'center',
        justifyContent: 'center',
        width: scaledWidth(152),
        height: scaledWidth(68),
        margin: scaledWidth(4) - 0.5,
        borderWidth: 2,
        borderRadius: 3,
        borderColor: COLORS.BASE_BORDER,
        backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND,
      },
      wideTile: {width: scaledWidth(312)},
      chosenTile: {
        borderColor: COLORS.BRAND_PRIMARY,
        backgroundColor: convertHexToRGBA(COLORS.BRAND_PRIMARY, 0.5),
      },
      tileText: {
        ...Typography.TITLE,
        fontSize: scaledWidth(18),
        lineHeight: scaledWidth(23),
      },
      tilePayout: {...Typography.SUB_TITLE, fontSize: scaledWidth(14)},

      custom: {alignItems: 'center', gap: scaledWidth(4)},
      customAmount: {marginBottom: 0},
      customInput: {
        minWidth: scaledWidth(20),
        // Browsers frame the field with the focus.
        outlineStyle: 'solid',
        outlineWidth: 0,
      },
      customPayout: {...Typography.BODY, textAlign: 'center'},
    },
    {
      ...Ratios.SIXTEEN_BY_NINE(short),
      ...Ratios.FIFTEEN_BY_NINE_TO_TWELVE_BY_EIGHT(short),
    },
  ),
  appStyles: {
    [Products.ostrel]: {
      panel: {backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND},
      tile: {borderRadius: scaledWidth(8)},
      bubble: {borderWidth: 1, borderColor: COLORS.BASE_BORDER},
    },
  },
})
