/*
 * Gives modals with a single message a common set of styles, built around one column width that
 * the header, the picture's frame and the buttons share. The container pushes its parts to the
 * ends unless `spaceEvenly` is put after it. On the listed screen ratios the picture shrinks, and
 * on one group the margins under title and buttons shrink too, which leaves room for the rest.
 * `onDark` carries nothing but a colour, so it has to be laid over a text style such as `body`.
 */
import {Products} from '@dfs/enums/products'
import {ifGestureNavigation} from '@dfs/setup/device'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {Ratios} from '@dfs/styles/ratios'
import {hp, scaledWidth, wp} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'

/** Of pictures, texts and buttons alike. */
export const SMALL_MODAL_WIDTH = scaledWidth(311)

/**
 * Both sides go through `scaledWidth`, never one through a height scale, so the picture stays
 * square on any screen. `square(290)` is the normal size and `square(225)` replaces both sides at
 * once; setting only one of them in an override would distort it.
 */
const square = (size: number) => ({
  width: scaledWidth(size),
  height: scaledWidth(size),
})

/** For modals that carry one message: a header, a picture and a button or two. */
export const {styles: themedStyles} = combineStyles({
  defaultStyles: MediaQueryStyleSheet.create(
    {
      container: {
        flex: 1,
        alignItems: 'center',
        justifyContent: 'space-between',
        backgroundColor: COLORS.BASE_SURFACE,
      },
      spaceEvenly: {justifyContent: 'space-evenly'},
      headerContainer: {width: SMALL_MODAL_WIDTH, paddingVertical: hp(1.5)},
      title: {...Typography.TITLE, marginBottom: scaledWidth(24)},
      body: {...Typography.BODY, textAlign: 'center'},
      /** For texts that lie on the dark backdrop itself. */
      onDark: {color: COLORS.TERTIARY_TEXT},
      imageContainer: {width: SMALL_MODAL_WIDTH},
      button: {width: SMALL_MODAL_WIDTH, marginBottom: scaledWidth(16)},
      lastButton: {width: SMALL_MODAL_WIDTH},
      buttonContainer: {
        alignItems: 'center',
        width: wp(100),
        paddingTop: scaledWidth(24),
        paddingBottom: ifGestureNavigation(scaledWidth(29), scaledWidth(24)),
        borderTopWidth: 1,
        borderTopColor: COLORS.LIST_BORDER,
        backgroundColor: COLORS.BASE_SURFACE,
      },
      faskelImage: {...square(290), borderRadius: scaledWidth(20)},
    },
    {
      ...Ratios.SIXTEEN_BY_NINE({faskelImage: square(225)}),
      ...Ratios.FIFTEEN_BY_NINE_TO_TWELVE_BY_EIGHT({
        title: {marginBottom: scaledWidth(6)},
        button: {marginBottom: scaledWidth(6)},
        faskelImage: square(225),
      }),
    },
  ),
  appStyles: {
    [Products.ostrel]: {
      container: {backgroundColor: COLORS.BASE_BACKGROUND},
      title: {color: COLORS.SECONDARY_TEXT},
      buttonContainer: {borderTopWidth: 2, borderTopColor: COLORS.BASE_BORDER},
      // That edition has no backdrop.
      onDark: {color: COLORS.SECONDARY_TEXT},
    },
  },
})
