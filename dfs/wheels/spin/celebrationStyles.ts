/*
 * Lays out a full-screen layer that lets touches through and, inside it, a row of pictures near
 * the bottom edge. The first sheet holds the base values. On the two ratio groups the pictures
 * shrink from wp(50) to wp(40) or wp(33), and the row sits a little lower.
 */
import {combineStyles} from '@dfs/styles/combineStyles'
import {Ratios} from '@dfs/styles/ratios'
import {scaledWidth, wp} from '@dfs/styles/size'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'
import {StyleSheet} from 'react-native'

const square = (size: number) => ({width: size, height: size})

export const {styles} = combineStyles({
  defaultStyles: MediaQueryStyleSheet.create(
    {
      stage: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
      images: {
        position: 'absolute',
        bottom: scaledWidth(220),
        flexDirection: 'row',
        justifyContent: 'space-evenly',
        width: wp(100),
      },
      image: square(wp(50)),
    },
    {
      ...Ratios.NINETEEN_BY_NINE_TO_SIXTEEN_BY_NINE({
        images: {bottom: scaledWidth(200)},
        image: square(wp(40)),
      }),
      ...Ratios.SIXTEEN_BY_NINE({
        images: {bottom: scaledWidth(200)},
        image: square(wp(33)),
      }),
    },
  ),
})
