/**
 * The font files behind each family name that text styles use. "Founders
 * Grotesk" and "Superette" need a licence, so free faces of like width and
 * weight stand in for them; putting the real files here is all it takes.
 */
export type Family = {
  file: number
  /** The family that draws this one's text where a style makes it bold. */
  bold?: string
  monospaced?: boolean
}

const monoRegular = require('./files/RobotoMono-Regular.ttf')
const monoBold = require('./files/RobotoMono-Bold.ttf')

export const families: Readonly<Record<string, Family>> = {
  'FoundersGrotesk-Regular': {
    file: require('./files/HankenGrotesk-Regular.ttf'),
    bold: 'FoundersGrotesk-Bold',
  },
  'FoundersGrotesk-Medium': {
    file: require('./files/HankenGrotesk-Medium.ttf'),
    bold: 'FoundersGrotesk-Bold',
  },
  'FoundersGrotesk-Semibold': {
    file: require('./files/HankenGrotesk-SemiBold.ttf'),
  },
  'FoundersGrotesk-Bold': {file: require('./files/HankenGrotesk-Bold.ttf')},
  'Superette-Medium': {
    file: require('./files/Fredoka-Medium.ttf'),
    bold: 'Superette-Bold',
  },
  'Superette-Semibold': {file: require('./files/Fredoka-SemiBold.ttf')},
  'Superette-Bold': {file: require('./files/Fredoka-Bold.ttf')},
  'Roboto-Regular': {
    file: require('./files/Roboto-Regular.ttf'),
    bold: 'Roboto-Bold',
  },
  'Roboto-Bold': {file: require('./files/Roboto-Bold.ttf')},
  'RobotoCondensed-Regular': {
    file: require('./files/RobotoCondensed-Regular.ttf'),
    bold: 'RobotoCondensed-Bold',
  },
  'RobotoCondensed-Bold': {file: require('./files/RobotoCondensed-Bold.ttf')},
  // Under the names that the drawings' texts ask for.
  'Roboto Condensed': {file: require('./files/RobotoCondensed-Bold.ttf')},
  'Teko-Light': {file: require('./files/Teko-Light.ttf')},
  'Teko-Regular': {file: require('./files/Teko-Regular.ttf')},
  'Teko-Medium': {file: require('./files/Teko-Medium.ttf')},
  'Teko-SemiBold': {file: require('./files/Teko-SemiBold.ttf')},
  'Teko-Bold': {file: require('./files/Teko-Bold.ttf')},
  'RobotoMono-Regular': {
    file: monoRegular,
    bold: 'RobotoMono-Bold',
    monospaced: true,
  },
  'RobotoMono-Bold': {file: monoBold, monospaced: true},
  'Inter-Regular': {
    file: require('./files/Inter-Regular.ttf'),
    bold: 'Inter-Bold',
  },
  'Inter-Bold': {file: require('./files/Inter-Bold.ttf')},
  'Mulish-Regular': {
    file: require('./files/Mulish-Regular.ttf'),
    bold: 'Mulish-Bold',
  },
  'Mulish-Bold': {file: require('./files/Mulish-Bold.ttf')},
  'SFMono-Regular': {file: monoRegular, bold: 'SFMono-Bold', monospaced: true},
  'SFMono-Bold': {file: monoBold, monospaced: true},
}
