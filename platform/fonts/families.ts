/**
 * The font files behind each family name that text styles use. "Founders
 * Grotesk" and "Superette" need a licence, so free faces of like width and
 * weight stand in for them; putting the real files here is all it takes.
 */
export type Family = {
  file: number
  /** For text of this family that a style makes bold. */
  bold?: number
  monospaced?: boolean
}

const hankenBold = require('./files/HankenGrotesk-Bold.ttf')
const fredokaBold = require('./files/Fredoka-Bold.ttf')
const robotoBold = require('./files/Roboto-Bold.ttf')
const condensedBold = require('./files/RobotoCondensed-Bold.ttf')
const monoRegular = require('./files/RobotoMono-Regular.ttf')
const monoBold = require('./files/RobotoMono-Bold.ttf')
const interBold = require('./files/Inter-Bold.ttf')
const mulishBold = require('./files/Mulish-Bold.ttf')

export const families: Readonly<Record<string, Family>> = {
  'FoundersGrotesk-Regular': {
    file: require('./files/HankenGrotesk-Regular.ttf'),
    bold: hankenBold,
  },
  'FoundersGrotesk-Medium': {
    file: require('./files/HankenGrotesk-Medium.ttf'),
    bold: hankenBold,
  },
  'FoundersGrotesk-Semibold': {
    file: require('./files/HankenGrotesk-SemiBold.ttf'),
  },
  'FoundersGrotesk-Bold': {file: hankenBold},
  'Superette-Medium': {
    file: require('./files/Fredoka-Medium.ttf'),
    bold: fredokaBold,
  },
  'Superette-Semibold': {file: require('./files/Fredoka-SemiBold.ttf')},
  'Superette-Bold': {file: fredokaBold},
  'Roboto-Regular': {
    file: require('./files/Roboto-Regular.ttf'),
    bold: robotoBold,
  },
  'Roboto-Bold': {file: robotoBold},
  'RobotoCondensed-Regular': {
    file: require('./files/RobotoCondensed-Regular.ttf'),
    bold: condensedBold,
  },
  'RobotoCondensed-Bold': {file: condensedBold},
  'RobotoMono-Regular': {file: monoRegular, bold: monoBold, monospaced: true},
  'RobotoMono-Bold': {file: monoBold, monospaced: true},
  'Inter-Regular': {
    file: require('./files/Inter-Regular.ttf'),
    bold: interBold,
  },
  'Inter-Bold': {file: interBold},
  'Mulish-Regular': {
    file: require('./files/Mulish-Regular.ttf'),
    bold: mulishBold,
  },
  'Mulish-Bold': {file: mulishBold},
  'SFMono-Regular': {file: monoRegular, bold: monoBold, monospaced: true},
  'SFMono-Bold': {file: monoBold, monospaced: true},
}
