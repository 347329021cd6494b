/*
 * Draws the brand's lettering, its outlined bolt and the partner's words with their two triangles.
 * Letters come either from a typeface, through words, or from built capitals, through word, and
 * are then fitted into fixed boxes. Later shapes reuse earlier ones, so the order of the constants
 * matters: the accents squeeze the finished triangles into smaller boxes.
 */
import {capital} from '../capitals.mjs'
import {
  hollow,
  join,
  move,
  pen,
  polygon,
  scale,
  soften,
  stretch,
  words,
} from '../shapes.mjs'

const type = {size: 30, lean: 0.2}
/**
 * Left and right edge of each letter. The second A has a small key because keys must differ, and
 * is put back in capitals when drawn. There is no S, as the dollar sign fills the gap from 56.8 to
 * 69.7.
 */
const extents = {
  F: [0, 12.7],
  A: [8.7, 21.3],
  N: [22.1, 36.8],
  T: [37.5, 48.6],
  a: [44.2, 56.8],
  Y: [69.7, 81.6],
}

export {fantasy as letters}

const fantasy = Object.entries(extents).map(([letter, [left, right]]) =>
  stretch(words(letter.toUpperCase(), type), [left, 7.7, right, 29.1]),
)
export const dollar = stretch(words('$', type), [54.3, 0, 72.2, 35])

// "Vask", written in one go, and the stroke under it.
const hand = 1.25
export const script = [
  pen('M4.2 1.1C5 .7 5.5 1 5.6 1.8L6.2 5C7.7 4 8.6 2.4 8.9.7', hand),
  pen(
    'M12.5 3C11 2.1 9.3 3.2 9.3 4.5c0 1.1 1.3 1.1 2.2.1l1-1.6-.5 1.9c0 .5.7.5 1.3 0',
    hand,
  ),
  pen(
    'M13.3 4.9c1-.7 1.9-1.5 2.3-2.3.1 1.1 1.1 1.4.9 2.1-.2.6-1.2.7-1.9.3',
    hand,
  ),
  pen(
    'M18 5.1 19.6.7M18.3 4c1.3-.1 2.2-.6 2.6-1.5M18.9 3.9c.7.1.7 1.3 1.9 1',
    hand,
  ),
  pen('M4.1 7C11 6.3 19 6.2 27 6.5', 1.1),
]

export const boltOutline = hollow(
  soften(
    polygon([11.2, 0], [0, 13.6], [7.4, 13.6], [5.6, 24], [18, 9.2], [10, 9.2]),
    0.9,
  ),
  2,
)

/**
 * Sets the letters at their natural widths, then scales widths and gaps by one factor so that the
 * row runs exactly from left to right. Heights stay as they are, but upright strokes grow thicker
 * or thinner with that factor. For a box 24.4 high the gap is 3.9 before scaling.
 */
const word = (text, [left, top, right, bottom], thickness) => {
  const gap = (bottom - top) * 0.16
  const natural = [...text].map(letter =>
    capital(letter, {height: bottom - top, thickness}),
  )
  const total = natural.reduce(
    (sum, {width}) => sum + width,
    gap * (text.length - 1),
  )
  const by = (right - left) / total
  let x = left
  return natural.map(({strokes, width}) => {
    const placed = strokes.map(shape => stretchInto(shape, x, top, by))
    x += (width + gap) * by
    return placed
  })
}
/**
 * Scaling comes first, since it would otherwise multiply the offset as well.
 */
const stretchInto = (shape, x, y, by) => move(scale(shape, by, 1), x, y)

const triangle = (x, y, w, h) =>
  soften(polygon([x, y], [x + w, y], [x + w / 2, y + h]), h * 0.09)

export const ostrelWord = join(word('OSTREL', [1, 31.1, 129, 55.5], 5.6).flat())
export const ostrelTopWord = join(
  word('SPORTS', [22, 1, 103.8, 21.4], 3.6).flat(),
)
export const triangleDown = stretch(
  triangle(0, 0, 22, 20),
  [40.1, 67.3, 62.5, 87.5],
)
export const triangleUp = stretch(
  scale(triangle(0, 0, 22, 20), 1, -1),
  [64.6, 67.3, 86.9, 87.5],
)
export const ostrelLetters = word(
  'OSTREL',
  [73.6, 0.8, 171.6, 20.3],
  4.6,
).flat()
export const ostrelAccents = join(
  word('SPORTS', [5, 3.6, 70, 20.3], 3).flat(),
  stretch(triangleDown, [175.5, 6.7, 183.8, 14.3]),
  stretch(triangleUp, [184.6, 6.7, 192.9, 14.3]),
)
