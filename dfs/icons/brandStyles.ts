/*
 * Builds the logo's styles from shared defaults plus additions for one edition. The logo style is
 * empty by default and gets its size only for ostrel, where a picture is shown. The bottom margin
 * shrinks from wp(3.2) to wp(1) under the media query.
 */
import {Products} from '@dfs/enums/products'
import {combineStyles} from '@dfs/styles/combineStyles'
import {Ratios} from '@dfs/styles/ratios'
import {scaledWidth, wp} from '@dfs/styles/size'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'

const title = {width: scaledWidth(173), height: scaledWidth(33)}

export const {styles: logoStyles} = combineStyles({
  defaultStyles: MediaQueryStyleSheet.create(
    {
      logoContainer: {
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
      },
      logo: {},
      alternateVaskLogoContainer: {marginBottom: wp(3.2)},
    },
    Ratios.TWELVE_BY_EIGHT_AND_BELOW({
      alternateVaskLogoContainer: {marginBottom: wp(1)},
    }),
  ),
  appStyles: {
    [Products.ostrel]: {logo: title},
  },
})
