import {heightPercentage, widthPercentage} from '@platform/screen'

/** The width that designs are drawn for. */
const DESIGN_WIDTH = 375

/** A design's size on this screen, in layout units. */
export function scaledWidth(size: number, base = DESIGN_WIDTH): number {
  return widthPercentage((size / base) * 100)
}

export {
  heightPercentage as heightPercentageToDP,
  heightPercentage as hp,
  widthPercentage as widthPercentageToDP,
  widthPercentage as wp,
}
