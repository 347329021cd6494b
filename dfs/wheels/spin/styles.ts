/*
 * Styles the page, its background and the band that holds the wheel, and gives out the wheel's
 * width as a number. The sheet is resolved for the screen's ratio before WHEEL_WIDTH is read from
 * it; the product's margin is added last.
 */
import {Products} from '@dfs/enums/products'
import {COLORS} from '@dfs/styles/colors'
import {combineStyles} from '@dfs/styles/combineStyles'
import {Ratios} from '@dfs/styles/ratios'
import {scaledWidth, wp} from '@dfs/styles/size'
import {MediaQueryStyleSheet} from '@platform/mediaQuery'
import {StyleSheet} from 'react-native'

const square = (size: number) => ({
  width: scaledWidth(size),
  height: scaledWidth(size),
})

/**
 * Size and band shrink together: the band stays 40 lower than the size, 460 for 500 and 400 for
 * 440. WheelOfFortune takes the same scaledWidth(40) off its width for the visible disc.
 */
const smaller = {wheelSize: square(440), wheel: {height: scaledWidth(400)}}

const sheet = MediaQueryStyleSheet.create(
  {
    page: {
      flex: 1,
      overflow: 'hidden',
      backgroundColor: COLORS.BASE_BACKGROUND,
    },
    ground: {...StyleSheet.absoluteFill, width: '100%', height: '100%'},
    content: {flexGrow: 1, alignItems: 'center', marginTop: scaledWidth(6)},
    wheelSize: square(500),
    wheel: {
      justifyContent: 'center',
      width: wp(100),
      height: scaledWidth(460),
      marginTop: scaledWidth(2),
    },
  },
  {
    ...Ratios.NINETEEN_BY_NINE_TO_SIXTEEN_BY_NINE(smaller),
    ...Ratios.SIXTEEN_BY_NINE(smaller),
  },
)

export const WHEEL_WIDTH = sheet.wheelSize.width

export const {styles} = combineStyles({
  defaultStyles: sheet,
  appStyles: {[Products.ostrel]: {content: {marginTop: scaledWidth(8)}}},
})
