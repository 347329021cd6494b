import {isBrowser} from '@platform/device/os'
import {Dimensions, PixelRatio} from 'react-native'

/** In a browser the app sits in a frame no larger than a large phone. */
export const FRAME = {width: 430, height: 932}

type WindowSize = {width: number; height: number}

function frameSize(): WindowSize {
  const {width, height} = Dimensions.get('window')
  // A window that opens unseen has no size yet.
  return {
    width: Math.min(width || FRAME.width, FRAME.width),
    height: Math.min(height || FRAME.height, FRAME.height),
  }
}

/** Whoever opens the app on a phone held sideways will turn it. */
function uprightSize(): WindowSize {
  const {width, height} = frameSize()
  return {width, height: height < width ? 2 * width : height}
}

/**
 * Styles are made once, many only as their screen is first opened. They fit together because
 * all are made for this size, even while a keyboard covers half the window.
 */
const firstSize = uprightSize()

/** How much larger than its styles say a browser draws the frame, in a window that has changed. */
export const magnification = () =>
  isBrowser ? frameSize().width / firstSize.width : 1

/** In layout units: of a phone's window as it is now, in a browser what styles are made for. */
export const windowSize = (): WindowSize =>
  isBrowser ? firstSize : Dimensions.get('window')

/** A share of the window's width, in layout units on a whole pixel. */
export function widthPercentage(percent: number): number {
  return PixelRatio.roundToNearestPixel((windowSize().width * percent) / 100)
}

/** A share of the window's height, in layout units on a whole pixel. */
export function heightPercentage(percent: number): number {
  return PixelRatio.roundToNearestPixel((windowSize().height * percent) / 100)
}
