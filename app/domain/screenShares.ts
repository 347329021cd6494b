import {heightPercentage, widthPercentage} from '@platform/screen'

type Share = number | string

/** A share of the window's width, given as 10 or "10%". */
export const wp = (share: Share): number =>
  widthPercentage(Number.parseFloat(String(share)))

/** The same of its height. */
export const hp = (share: Share): number =>
  heightPercentage(Number.parseFloat(String(share)))
