import {windowSize} from '@platform/screen'

const {width, height} = windowSize()

/** The window when the app started; turning the device resizes nothing. */
export const W = width
export const H = height

/** The width of every field, button and text block. */
export const COLUMN = 0.7 * W
