/*
 * Builds a set of styles for a full screen with a header, a title, a body and a button. The
 * defaults go through a media query sheet that tightens them on some screen shapes, and
 * combineStyles takes the product's own overrides beside them.
 */
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {Ratios} from '@dfs/styles/ratios'
import {hp, scaledWidth} from '@dfs/styles/size'
import {Typography} from '@dfs/styles/typography'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'

/**
 * Shared by the header and the button so that their edges line up.
 */
export const PICTURE_WIDTH = scaledWidth(311)

/**
 * In the shapes covered by the ratio, the space under the title goes from 24 to 6 and under the
 * button from 16 to 6, before scaling. The overrides name just what differs: for ostrel the title
 * gets another color, while its typography and margin stay in the defaults.
 */
export const {styles} = combineStyles({
  defaultStyles: MediaQueryStyleSheet.create(
    {
      screen: {flex: 1, backgroundColor: COLORS.BASE_SURFACE},
      container: {
        flexGrow: 1,
        alignItems: 'center',
        justifyContent: 'space-evenly',
      },
      header: {width: PICTURE_WIDTH, paddingVertical: hp(1.5)},
      title: {
        ...Typography.TITLE,
        marginBottom: scaledWidth(24),
        color: COLORS.TERTIARY_TEXT,
      },
      body: {
        ...Typography.BODY,
        textAlign: 'center',
        color: COLORS.TERTIARY_TEXT,
      },
      button: {width: PICTURE_WIDTH, marginBottom: scaledWidth(16)},
    },
    Ratios.FIFTEEN_BY_NINE_TO_TWELVE_BY_EIGHT({
      title: {marginBottom: scaledWidth(6)},
      button: {marginBottom: scaledWidth(6)},
    }),
  ),
  appStyles: {
    // Without the dark backdrop.
    [Products.ostrel]: {
      screen: {backgroundColor: COLORS.BASE_BACKGROUND},
      title: {color: COLORS.SECONDARY_TEXT},
      body: {color: COLORS.PRIMARY_TEXT},
    },
  },
})
