import {heightPercentage, widthPercentage} from '@platform/screen'

/** Of the window that the game's pictures were drawn for. */
const DESIGN = {width: 375, height: 805}

/** A share of the window's width. */
export const wp = widthPercentage
/** A share of the window's height. */
export const hp = heightPercentage

export const wpPixels = (units: number) => wp((units / DESIGN.width) * 100)
export const hpPixels = (units: number) => hp((units / DESIGN.height) * 100)
