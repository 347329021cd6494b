/*
 * Builds SVG pictures as strings: posters for ads and prizes, a golf ball, and a game's name in
 * slanted letters. Each works out its coordinates from the size or the text it is given and hands
 * width, height and body to `svg`. Words are escaped here, on their way into the markup, so
 * callers pass plain text.
 */
import {escaped} from '../../http/escaped'
import {svg} from '../../media/drawings'

export type Poster = {
  title: string
  text: string
  ground: readonly [string, string]
  size: readonly [number, number]
}

/** A name as large as the picture allows, and a line below. */
export function poster({
  title,
  text,
  ground: [from, to],
  size: [width, height],
}: Poster): string {
  // The smaller of two limits wins: a share of the height, or a size that shrinks as the words get
  // longer. `Tee Line` on 694 by 146 gets the lesser of 61.3 and 125.8, so there the height
  // decides.
  const sizeFor = (words: string, share: number) =>
    Math.min(height * share, (1.45 * width) / words.length)
  const line = (words: string, y: number, size: number, weight: number) =>
    `<text x="${width / 2}" y="${y}" font-family="Roboto Condensed, Arial Narrow, Arial, sans-serif" font-size="${size}" font-weight="${weight}" fill="#fff" text-anchor="middle">${escaped(words)}</text>`
  const middle = height / 2
  const titleSize = sizeFor(title, 0.42)
  const textSize = sizeFor(text, 0.18)
  return svg(
    width,
    height,
    `<defs><linearGradient id="g" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="${width}" height="${height}" fill="url(#g)"/><circle cx="${width * 0.92}" cy="${height * 0.1}" r="${height * 0.35}" fill="#fff" opacity="0.12"/>${line(title, middle + titleSize * 0.05, titleSize, 700)}${line(text, middle + titleSize * 0.25 + textSize, textSize, 400)}`,
  )
}

/** Stands for questions that are about no golfer in particular. */
export function golfBall(): string {
  // Each row is an offset down from the centre, then the offsets across; 80 is added to both when
  // drawing.
  const rows: [number, number[]][] = [
    [-28, [-16, 16]],
    [0, [-32, 0, 32]],
    [28, [-16, 16]],
  ]
  const dimples = rows.flatMap(([y, places]) =>
    places.map(
      x => `<circle cx="${80 + x}" cy="${80 + y}" r="6" fill="#aab3b9"/>`,
    ),
  )
  return svg(
    160,
    160,
    `<rect width="160" height="160" fill="#7d95a3"/><circle cx="80" cy="80" r="58" fill="#eef2f4"/>${dimples.join('')}`,
  )
}

/** The name of a game as its cards show it, on no ground of its own. */
export function wordmark(name: string, color: string): string {
  // Thirty units a letter and 12 of margin on either side, so four letters give 144. `textLength`
  // fits the word to that width whichever font is found.
  const width = 30 * name.length + 24
  const word = (x: number, y: number, fill: string) =>
    `<text x="${x}" y="${y}" font-family="Roboto Condensed, Arial Narrow, Arial, sans-serif" font-size="60" font-weight="700" font-style="italic" fill="${fill}" text-anchor="middle" textLength="${width - 24}" lengthAdjust="spacingAndGlyphs">${escaped(name)}</text>`
  // The coloured copy comes first and lies three units further right and down, so it shows as a
  // shadow behind the white one.
  return svg(
    width,
    72,
    `${word(width / 2 + 2, 57, color)}${word(width / 2 - 1, 54, '#fff')}`,
  )
}
