import {res} from '@app/constants/res'

export type Slide = {title?: string; text: string}

const {small, medium} = res.ScreenHeight

/** Smaller on a short screen, so that the longest slide fits its panel. */
export function slideTextSize(
  {width, height}: {width: number; height: number},
  isIOS: boolean,
): {fontSize: number; lineHeight: number} {
  if (height >= medium) {
    return {fontSize: 0.055 * width, lineHeight: 0.07 * width}
  }
  const share = height > small ? 0.035 : isIOS ? 0.0325 : 0.03
  const fontSize = 0.05 * width
  // The lines of a phone turned sideways would lie over each other.
  return {fontSize, lineHeight: Math.max(fontSize, share * height)}
}

/** Without a title a text stands lower, a short one most. In shares of the height. */
export function textTopShare({title, text}: Slide): number {
  if (title) return 0
  return text.length < 100 ? 0.08 : 0.05
}
