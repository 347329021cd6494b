/*
 * Draws the bracket and bolt of the mark, small copies of both, and the name in two fitted lines.
 */
import {
  box,
  join,
  move,
  overlap,
  pen,
  polygon,
  scale,
  stretch,
  words,
} from '../shapes.mjs'

export const bracket = polygon(
  [0.6, 0],
  [55.3, 0],
  [45.2, 14],
  [14.6, 14],
  [14.6, 87],
  [0.6, 87],
)
/**
 * The stroke starts above the box and ends below it, so the box trims both ends flat.
 */
export const bolt = overlap(
  pen('M74-8 34 45h22L4.5 95', 14.5, {cap: 'Butt', corner: 'Miter'}),
  box(0.6, 0, 76.4, 87),
)
/**
 * Brings the height from 87 to 20 and the mark's middle, 38.8, to x = 10. Both parts share this,
 * so they still fit together.
 */
const small = shape => move(scale(shape, 20 / 87), 10 - (38.8 * 20) / 87, 0)
export const smallBracket = small(bracket)
export const smallBolt = small(bolt)

export const invertedBolt = polygon(
  [81, 0],
  [36, 47],
  [57, 47],
  [0, 94],
  [81, 94],
)

const type = {face: 'Roboto-Bold', size: 40, lean: 0.2}
export const name = join(
  stretch(words('VASK', {...type, spacing: 4}), [0, 0, 115, 25.2]),
  stretch(words('FANTASY', {...type, spacing: 7}), [0, 31.1, 115, 46]),
)
