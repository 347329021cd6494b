/*
 * Layers three sets of styles: the defaults, media queries that cut the header's top margin from
 * 80 units to 40 or 20 on certain aspect ratios, and one product's overrides. The gates list
 * several styles in an array, where the later wins, so `onDark` follows `title` and `body` to set
 * their colour and `denialHeader` follows `header` to remove its margin. In the product's `ask`,
 * the 29 units below move from margin to padding, so that its background covers them.
 */
import {FONTS} from '@dfs/constants/fonts'
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {Ratios} from '@dfs/styles/ratios'
import {scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'

/**
 * Also the width of the header and the buttons, which keeps the words in line with the buttons
 * under them.
 */
export const IMAGE_WIDTH = scaledWidth(311)
/**
 * A plain number, as the gates' pictures take their width as a prop and not from a style.
 */
export const GATE_PICTURE_WIDTH = scaledWidth(275)

/**
 * Room for two of the half buttons side by side. Each has 4 units of margin on either side, so of
 * 314 units (314 - 4 * 4) / 2 = 149 are left for each button.
 */
const BUTTONS_WIDTH = scaledWidth(314)

/** Shared by the location gates, the reload state and the welcome carousel. */
export const {styles} = combineStyles({
  defaultStyles: MediaQueryStyleSheet.create(
    {
      container: {
        flex: 1,
        alignItems: 'center',
        backgroundColor: COLORS.BASE_SURFACE,
      },
      spaceBetween: {justifyContent: 'space-between'},
      scroll: {alignSelf: 'stretch'},
      content: {flexGrow: 1, alignItems: 'center'},
      header: {width: IMAGE_WIDTH, marginTop: scaledWidth(80)},
      denialHeader: {marginTop: 0},
      title: {...Typography.TITLE, marginBottom: scaledWidth(24)},
      body: {
        ...Typography.BODY,
        textAlign: 'center',
        marginBottom: scaledWidth(24),
      },
      button: {width: IMAGE_WIDTH, marginBottom: scaledWidth(16)},
      bottomButtons: {
        width: wp(100),
        alignItems: 'center',
        paddingTop: scaledWidth(24),
        paddingBottom: scaledWidth(29),
        borderTopWidth: 1,
        borderTopColor: COLORS.LIST_BORDER,
        backgroundColor: COLORS.BASE_SURFACE,
      },
      ask: {
        flexGrow: 1,
        width: wp(100),
        alignItems: 'center',
        justifyContent: 'center',
        paddingTop: scaledWidth(24),
        marginBottom: scaledWidth(29),
      },
      decline: {
        fontFamily: FONTS.ROBOTO_CONDENSED_REGULAR,
        color: COLORS.SECONDARY_TEXT,
        marginTop: scaledWidth(5),
      },
      ageNote: {
        ...Typography.HELP,
        textAlign: 'center',
        marginBottom: scaledWidth(49),
      },
      /** For what lies on the dark backdrop itself. */
      onDark: {color: COLORS.TERTIARY_TEXT},

      carousel: {
        flex: 1,
        width: wp(100),
        marginTop: scaledWidth(15),
        marginBottom: scaledWidth(30),
      },
      carouselPage: {width: wp(90)},
      carouselImage: {width: '100%', height: '100%'},
      carouselDots: {position: 'absolute', bottom: scaledWidth(-17.5)},
      buttonRow: {
        flexDirection: 'row',
        justifyContent: 'center',
        width: BUTTONS_WIDTH,
      },
      halfButton: {
        flex: 1,
        alignItems: 'center',
        marginHorizontal: scaledWidth(4),
      },
    },
    {
      ...Ratios.SIXTEEN_BY_NINE({header: {marginTop: scaledWidth(40)}}),
      ...Ratios.FIFTEEN_BY_NINE_TO_TWELVE_BY_EIGHT({
        header: {marginTop: scaledWidth(20)},
      }),
    },
  ),
  appStyles: {
    [Products.ostrel]: {
      container: {backgroundColor: COLORS.BASE_BACKGROUND},
      bottomButtons: {borderTopColor: COLORS.BASE_BORDER},
      ask: {
        borderTopColor: COLORS.BASE_BORDER,
        backgroundColor: COLORS.BASE_BACKGROUND,
        marginBottom: 0,
        paddingBottom: scaledWidth(29),
      },
      title: {color: COLORS.SECONDARY_TEXT},
      // That edition has no backdrop.
      onDark: {color: COLORS.SECONDARY_TEXT},
    },
  },
})
