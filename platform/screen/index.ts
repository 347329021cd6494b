import {isBrowser} from '@platform/device/os'
import {Dimensions, PixelRatio} from 'react-native'

/** In a browser the app sits in a frame no larger than a large phone. */
export const FRAME = {width: 430, height: 932}

type WindowSize = {width: number; height: number}

/** In layout units, as it is now. */
export function windowSize(): WindowSize {
  const {width, height} = Dimensions.get('window')
  if (!isBrowser) return {width, height}
  return {
    width: Math.min(width, FRAME.width),
    height: Math.min(height, FRAME.height),
  }
}

/** A share of the window's width, in layout units on a whole pixel. */
export function widthPercentage(percent: number): number {
  return PixelRatio.roundToNearestPixel((windowSize().width * percent) / 100)
}

/** A share of the window's height, in layout units on a whole pixel. */
export function heightPercentage(percent: number): number {
  return PixelRatio.roundToNearestPixel((windowSize().height * percent) / 100)
}
