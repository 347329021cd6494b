import {area, box, cut, grow, move, overlap} from '../shapes.mjs'

/** A leaning P, its foot at the lower left. */
const letter = area(
  'M5.5 0H16.5c6 0 9.3 3.4 8.3 9.2-1.1 6.5-5.6 9.8-12 9.8H9.2L7.5 29.5H1.2a1 1 0 0 1-1-1.2L4.2 1.1A1.3 1.3 0 0 1 5.5 0z',
)
const counter = area(
  'M10.2 5.2h4.6c2.4 0 3.6 1.3 3.2 3.7-.5 2.9-2.3 4.4-5.1 4.4H9z',
)

const front = cut(letter, counter)
const rear = move(letter, 4.9, 7.4)
// Each reaches a hair under the next, or the ground would shine through their seams.
const under = (shape, next) => overlap(grow(shape, 0.1), next)
export const paypalFront = cut(front, rear)
export const paypalOverlap = under(overlap(front, rear), front)
export const paypalRear = cut(rear, cut(front, grow(cut(rear, front), 0.1)))

export const venmoTile = box(0, 0, 34, 34, 7)
export const venmoV = area(
  'M24.9 7.2c.9 1.4 1.3 2.9 1.3 4.8 0 5.9-5 13.5-9.1 18.8H8.8L5.3 10.6l8-.8 1.9 14.5c1.8-2.9 4-7.4 4-10.5 0-1.7-.3-2.9-.8-3.8z',
)
