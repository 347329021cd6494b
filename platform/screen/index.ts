import {isBrowser} from '@platform/device/os'
import {Dimensions, PixelRatio} from 'react-native'

/** In a browser the app sits in a frame no larger than a large phone. */
export const FRAME = {width: 430, height: 932}

type WindowSize = {width: number; height: number}

function frameSize(): WindowSize {
  const {width, height} = Dimensions.get('window')
  if (!isBrowser) return {width, height}
  return {
    width: Math.min(width, FRAME.width),
    height: Math.min(height, FRAME.height),
  }
}

/** Styles are made once, for this width. A window that opens unseen has none yet. */
const stylesWidth = frameSize().width || FRAME.width

/** How much larger than its styles say the frame is drawn, in a window that has changed. */
export const magnification = () =>
  (isBrowser && frameSize().width / stylesWidth) || 1

/** In layout units, as it is now. */
export function windowSize(): WindowSize {
  const {width, height} = frameSize()
  const scale = magnification()
  return {width: width / scale, height: height / scale}
}

/** A share of the window's width, in layout units on a whole pixel. */
export function widthPercentage(percent: number): number {
  return PixelRatio.roundToNearestPixel((windowSize().width * percent) / 100)
}

/** A share of the window's height, in layout units on a whole pixel. */
export function heightPercentage(percent: number): number {
  return PixelRatio.roundToNearestPixel((windowSize().height * percent) / 100)
}
