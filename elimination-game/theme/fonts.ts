export const Fonts = {
  TekoMedium: 'Teko-Medium',
  TekoLight: 'Teko-Light',
  TekoBold: 'Teko-Bold',
  TekoSemiBold: 'Teko-SemiBold',
  Teko: 'Teko-Regular',
  RobotoCondensed: 'RobotoCondensed-Regular',
  RobotoCondensedBold: 'RobotoCondensed-Bold',
} as const

/** For texts inside drawings. */
export const DRAWN_FONT = 'Teko-Bold, Teko'

/** Its widest common letters, in shares of the font size. */
const LETTER_WIDTH = 0.48

/** The size asked for, or a smaller one that lets a long text fit. */
export const fittingSize = (text: string, fontSize: number, width: number) =>
  Math.min(fontSize, width / (text.length * LETTER_WIDTH))
