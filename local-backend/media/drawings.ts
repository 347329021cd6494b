/*
 * Draws pictures as SVG text, with no image files. Every drawing ends in `svg`, and words go
 * through `label`, which escapes them. Colours are put into attributes as they come, so callers
 * must pass valid ones.
 */
import {escaped} from '../http/escaped'

/**
 * `content` is markup and goes in unescaped. The size and the `viewBox` are equal, so one unit is
 * one pixel until the picture is scaled.
 */
export const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`

/**
 * `x` and `y` give the baseline of the text, not its top. `more` is raw attributes and replaces
 * the default fill and anchor together.
 */
const label = (
  text: string,
  x: number,
  y: number,
  size: number,
  more = 'fill="#fff" text-anchor="start"',
) =>
  `<text x="${x}" y="${y}" font-family="Roboto Condensed, Arial Narrow, Arial, sans-serif" font-size="${size}" font-weight="700" ${more}>${escaped(text)}</text>`

/**
 * The gradient runs from the first colour at the top left to the second at the bottom right.
 */
export type Ground = [string, string]

/** A wide tile: colour running across, a fairway's curves and its title. */
export function tile(
  title: string,
  subtitle: string,
  [from, to]: Ground,
  width = 694,
  height = 232,
  /** How much of the width the title may take. */
  share = 0.9,
): string {
  // The font size at which the title fills its share, taking a letter as 0.55 of that size wide.
  // At the default size, 30 letters give about 38, while 10 give about 114, which is then held to
  // a quarter of the height, 58. An empty title gives Infinity, and the same limit catches it.
  const letter = (width * share) / title.length / 0.55
  // A wave, filled down to the lower edge. At height 232 an offset of 20 runs from 212 on the left
  // to 142 on the right; -20 starts below the edge, at 252, and ends at 182.
  const curve = (offset: number, opacity: number) =>
    `<path d="M0 ${height - offset} C ${width * 0.35} ${height - offset - 90}, ${width * 0.6} ${height - offset + 50}, ${width} ${height - offset - 70} V ${height} H 0 Z" fill="#fff" opacity="${opacity}"/>`
  return svg(
    width,
    height,
    `<defs><linearGradient id="g" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="${width}" height="${height}" fill="url(#g)"/>${curve(20, 0.08)}${curve(-20, 0.1)}${label(title, 36, height * 0.48, Math.min(height * 0.25, letter))}${label(subtitle, 38, height * 0.68, height * 0.11, 'fill="#fff" opacity="0.85"')}`,
  )
}

/** A ground without words, for cards and whole screens. */
export const background = ([from, to]: Ground): string =>
  tile('', '', [from, to], 750, 900)

/** Head and shoulders in the colours of the team. */
export function athlete(color: string, trim: string, hair: string): string {
  // Later shapes cover earlier ones: shoulders, collar, neck, face, then hair. The skin tones are
  // fixed.
  return svg(
    224,
    170,
    `<path d="M30 170c4-46 36-62 82-62s78 16 82 62z" fill="${color}"/><path d="M88 106h48l-8 26a18 18 0 0 1-32 0z" fill="${trim}"/><path d="M96 88h32v26a16 16 0 0 1-32 0z" fill="#c98f6b"/><ellipse cx="112" cy="62" rx="31" ry="38" fill="#dba27c"/><path d="M80 58c-4-34 14-46 34-46 22 0 34 16 30 46-6-16-14-22-32-22s-26 6-32 22z" fill="${hair}"/>`,
  )
}

export function jersey(color: string, trim: string): string {
  // The shirt comes first, because the collar and the band at the hem are painted over it.
  return svg(
    160,
    180,
    `<path d="M52 14 18 34 4 78l28 10v78h96V88l28-10-14-44-34-20c-6 14-50 14-56 0z" fill="${color}"/><path d="M52 14c6 14 50 14 56 0l10 6c-10 24-66 24-76 0z" fill="${trim}"/><path d="M32 146h96v10H32z" fill="${trim}"/>`,
  )
}

/** One letter in a ring; the app paints it in its own colour. */
export const icon = (letter: string): string =>
  svg(
    48,
    48,
    `<path d="M24 2a22 22 0 1 0 0 44 22 22 0 0 0 0-44zm0 4a18 18 0 1 1 0 36 18 18 0 0 1 0-36z" fill="#1B4966"/>${label(letter, 24, 32, 22, 'fill="#1B4966" text-anchor="middle"')}`,
  )

/**
 * The baseline lies 11 below the centre, about a third of the font size, which puts a capital in
 * the middle of the circle.
 */
export const badge = (letter: string, color: string): string =>
  svg(
    60,
    60,
    `<circle cx="30" cy="30" r="28" fill="${color}"/>${label(letter, 30, 41, 32, 'fill="#fff" text-anchor="middle"')}`,
  )
