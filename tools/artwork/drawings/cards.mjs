/*
 * Draws the faces and marks of payment cards on a card of 32 by 21 units, and a generic card on a
 * smaller grid. Marks are split into separate shapes wherever parts need their own colour, and
 * neighbours are cut from each other so that they don't overlap.
 */
import {
  area,
  box,
  cut,
  disc,
  extent,
  grow,
  join,
  letters,
  move,
  overlap,
  pen,
  scale,
  stretch,
  words,
} from '../shapes.mjs'

export const face = box(0, 0, 32, 21, 2.6)

const visa = letters('VISA', {size: 10, lean: 0.22, spacing: 0.1})
/**
 * Fits a row of letters into a box as a whole: all share the extent of the joined row, so their
 * relative widths and spacing survive.
 */
const within = (shapes, [left, top, right, bottom]) => {
  const whole = join(shapes)
  return shapes.map(shape => place(shape, whole, [left, top, right, bottom]))
}

/**
 * Moves the row's corner to 0, 0 before scaling, so that the scale can't shift it, and only then
 * to the box.
 */
function place(shape, whole, [left, top, right, bottom]) {
  const [l, t, r, b] = extent(whole)
  const [x, y] = [(right - left) / (r - l), (bottom - top) / (b - t)]
  return move(scale(move(shape, -l, -t), x, y), left, top)
}
const [v, i, s, a] = within(visa, [5.4, 6.4, 27.8, 14.8])
export const visaFlag = area(
  'M4.2 6.4H7a1 1 0 0 1 1 .8L9 12.2C8.2 9.6 6.6 7.8 4.2 6.8z',
)
/**
 * The flag is grown by 0.3 before the cut, which leaves a thin gap between it and the letter.
 */
export const visaV = cut(v, grow(visaFlag, 0.3))
export const visaI = i
export const visaS = s
export const visaA = a

export const amex = join(
  stretch(words('AMERICAN', {size: 8, spacing: 0.3}), [3.4, 4.6, 28.6, 9.9]),
  stretch(words('EXPRESS', {size: 8, spacing: 0.4}), [3.4, 11.1, 28.6, 16.4]),
)

/**
 * The centres lie 7.6 apart with a radius of 6.3, so the lens is 5 wide, from 13.5 to 18.5.
 */
const [left, right] = [disc(12.2, 10.5, 6.3), disc(19.8, 10.5, 6.3)]
export const lens = overlap(left, right)
export const leftDisc = cut(left, lens)
export const rightDisc = cut(right, lens)

const [d, i2, s2, c, o, v2, e, r] = within(
  letters('DISCOVER', {size: 8, spacing: 0.35}),
  [2.6, 7.8, 29.4, 13.2],
)
/**
 * A plain disc takes the place of the O, centred on the room the letter had in the row.
 */
const [ol, ot, or, ob] = extent(o)
export const discoverO = disc((ol + or) / 2, (ot + ob) / 2, 2.75)
export const discoverLetters = [c, v2, e, d, i2, s2, r]

const panel = (x, letter) => {
  const sign = stretch(words(letter, {size: 8}), [x + 1.5, 8, x + 4.5, 13])
  return cut(box(x, 4, 6, 13, 1.7), sign)
}
export const jcbFrame = box(4.6, 2.5, 22.8, 16, 2.6)
/**
 * The left and right edges of the three panels, which have to match the x given to panel below.
 */
export const jcbPanels = {j: [6.3, 12.3], c: [13, 19], b: [19.7, 25.7]}
export const jcbJ = panel(6.3, 'J')
export const jcbC = panel(13, 'C')
export const jcbB = panel(19.7, 'B')

export const dinersBase = box(6.6, 3.3, 18.8, 14.4, 7.2)
export const dinersDisc = disc(13.8, 10.5, 6.1)
export const dinersArcs = cut(disc(13.8, 10.5, 4.7), box(12.3, 4, 3, 13))

export const genericCard = join(
  cut(box(0, 0, 24, 18, 3), box(2, 2, 20, 14, 1.2)),
  box(1, 4.6, 22, 3.2),
  pen('M5 12.6h4.2M12.4 12.6h2', 1.7),
)
