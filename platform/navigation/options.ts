import {processColor} from 'react-native'
import type {Colour, Options} from './types'

type Bag = Record<string, unknown>

/** Handed on as they are, never mixed with what was there before. */
const WHOLE = new Set(['component', 'icon', 'passProps', 'color'])

function isBag(value: unknown): value is Bag {
  return (
    typeof value === 'object' &&
    value !== null &&
    Object.getPrototypeOf(value) === Object.prototype
  )
}

function lay(under: Bag, over: Bag): Bag {
  const merged = {...under}
  for (const [name, value] of Object.entries(over)) {
    if (value === undefined) continue
    const before = merged[name]
    merged[name] =
      isBag(value) && isBag(before) && !WHOLE.has(name)
        ? lay(before, value)
        : value
  }
  return merged
}

/** A title is either a text or a component, whichever was asked for last. */
function layTitle(under: Options, over: Options): Options {
  const asked = over.topBar?.title
  const title = under.topBar?.title
  if (!title || !asked || !(asked.text ?? asked.component)) return under
  const {text: _, component: __, ...rest} = title
  return {...under, topBar: {...under.topBar, title: rest}}
}

/** Later options win; what they leave out stays. */
export function mergeOptions(
  ...layers: readonly (Options | undefined)[]
): Options {
  return layers.reduce<Options>(
    (under, over) =>
      over
        ? (lay(layTitle(under, over) as Bag, over as Bag) as Options)
        : under,
    {},
  )
}

export function colourOf(colour: Colour | undefined): string | undefined {
  return typeof colour === 'object' ? colour.light : colour
}

/** A white arrow on a white bar can't be found: the mark then takes a dark colour. */
export function markColour(
  mark: Colour | undefined,
  background: Colour | undefined,
): string {
  const colour = colourOf(mark) ?? DARK
  const behind = colourOf(background) ?? WHITE
  return plain(colour) === plain(behind) ? DARK : colour
}

/** For the status bar, whose signs are either white or dark. */
export function statusBarStyle({statusBar, topBar}: Options): 'light' | 'dark' {
  if (topBar?.visible === false) return statusBar?.style ?? 'light'
  return isLight(colourOf(topBar?.background?.color) ?? WHITE)
    ? 'dark'
    : 'light'
}

function isLight(colour: string): boolean {
  const value = processColor(colour)
  if (typeof value !== 'number') return false
  const [red = 0, green = 0, blue = 0] = [16, 8, 0].map(
    bits => (value >>> bits) & 0xff,
  )
  return 0.299 * red + 0.587 * green + 0.114 * blue > 150
}

const DARK = '#1B4966'
const WHITE = '#FFFFFF'

function plain(colour: string): string {
  const lower = colour.toLowerCase()
  return lower === 'white' || lower === '#fff' ? WHITE.toLowerCase() : lower
}
