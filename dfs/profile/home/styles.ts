/*
 * Holds the styles shared by the profile page, its wallet and the page for those not logged in.
 * They come in three layers: the defaults, changes for certain screen proportions, and changes for
 * one product. Some entries serve as data too: components read the colors of menuIcon and
 * invitation and pass them to icons, so those two must keep a color.
 */
import {FONT_WEIGHTS} from '@dfs/constants/fonts'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {Ratios} from '@dfs/styles/ratios'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'

/**
 * The base of the wallet's lines. The balance spreads it first and then sets its own size, 16 on a
 * line of 24 instead of 14 on 20; with the spread last, the base would win.
 */
const amount = {
  ...Typography.BODY,
  fontSize: scaledWidth(14),
  lineHeight: scaledWidth(20),
  fontWeight: FONT_WEIGHTS.BOLD,
  color: COLORS.TERTIARY_TEXT,
}

/**
 * The proportion and product layers name only what differs. For sixteen by nine the space around
 * the invitation page drops from 16 to 8 and the first button loses its top margin of 20, which
 * leaves more room for the content. That page's container may grow, so short content is centered
 * while longer content scrolls. The deposit button has a fixed height of 43, hence no vertical
 * padding.
 */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: MediaQueryStyleSheet.create(
    {
      page: {flex: 1, backgroundColor: COLORS.BASE_BACKGROUND},
      header: {
        paddingHorizontal: scaledWidth(24),
        paddingVertical: scaledWidth(16),
      },
      person: {flexDirection: 'row', alignItems: 'center'},
      photo: {width: wp(20), borderRadius: scaledWidth(8), overflow: 'hidden'},
      name: {
        flexDirection: 'row',
        alignItems: 'center',
        flexShrink: 1,
        marginLeft: scaledWidth(16),
      },
      username: {
        ...Typography.TITLE,
        flexShrink: 1,
        maxWidth: scaledWidth(200),
        textAlign: 'left',
        color: COLORS.TERTIARY_TEXT,
      },
      pencil: {padding: scaledWidth(8)},
      menu: {paddingTop: scaledWidth(16)},
      menuIcon: {color: COLORS.SECONDARY_TEXT},
      partner: {
        alignSelf: 'center',
        width: scaledWidth(226),
        height: scaledWidth(45),
      },

      divider: {
        height: scaledWidth(1),
        marginVertical: scaledWidth(16),
        backgroundColor: COLORS.BASE_BORDER,
        opacity: 0.5,
      },
      wallet: {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
      },
      amounts: {flexShrink: 1},
      balanceRow: {flexDirection: 'row', alignItems: 'center'},
      information: {marginRight: scaledWidth(8)},
      balance: {
        ...amount,
        fontSize: scaledWidth(16),
        lineHeight: scaledWidth(24),
      },
      amount,
      deposit: {
        flexDirection: 'row',
        width: scaledWidth(114),
        height: scaledWidth(43),
        paddingVertical: 0,
      },

      nonLoggedIn: {
        flexGrow: 1,
        alignItems: 'center',
        justifyContent: 'center',
        paddingVertical: scaledWidth(16),
      },
      invitation: {
        ...Typography.TITLE,
        marginBottom: scaledWidth(20),
        lineHeight: scaledWidth(28),
        color: COLORS.TERTIARY_TEXT,
      },
      firstButton: {
        width: scaledWidth(311),
        marginTop: scaledWidth(20),
        marginBottom: scaledWidth(16),
      },
      secondButton: {width: scaledWidth(311)},
      copyright: {
        ...Typography.CAPTION,
        marginTop: scaledWidth(20),
        textAlign: 'center',
        color: COLORS.TERTIARY_TEXT,
      },
    },
    {
      ...Ratios.SIXTEEN_BY_NINE({
        nonLoggedIn: {paddingVertical: scaledWidth(8)},
        invitation: {marginBottom: scaledWidth(8)},
        firstButton: {marginTop: 0, marginBottom: scaledWidth(12)},
        copyright: {marginTop: scaledWidth(12)},
      }),
      ...Ratios.TWELVE_BY_EIGHT_AND_BELOW({
        invitation: {marginBottom: scaledWidth(10)},
        firstButton: {marginBottom: 1},
      }),
    },
  ),
  appStyles: {
    [Products.ostrel]: {
      header: {backgroundColor: COLORS.BASE_CONTAINER_BACKGROUND},
      menuIcon: {color: COLORS.BRAND_PRIMARY},
      // That edition has no backdrop.
      invitation: {color: COLORS.PRIMARY_TEXT},
      copyright: {color: COLORS.SECONDARY_TEXT},
    },
  },
})
