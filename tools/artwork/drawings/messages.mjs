/*
 * Draws the icons that go with messages, mostly a ring or a triangle around a sign. A bar with a
 * dot serves for both the i and the exclamation mark: only the dot's height, above or below the
 * bar, tells them apart.
 */
import {cut, disc, grow, join, move, pen, ring, scale} from '../shapes.mjs'

const dotted = (x, top, bottom, dot, width) =>
  join(pen(`M${x} ${top}V${bottom}`, width), disc(x, dot, width * 0.62))

export const info = join(ring(12, 12, 10, 2), dotted(12, 11.2, 16.8, 7.5, 2.2))
export const information = join(
  ring(10, 10, 8.9, 1.8),
  dotted(10, 9.5, 14.2, 6.1, 1.9),
)
export const fatalError = join(
  ring(12, 12, 10, 2),
  dotted(12, 7.2, 12.8, 16.5, 2.2),
)
export const warning = join(
  pen('M12 2.1 22.6 20.4H1.4z', 2),
  dotted(12, 8.6, 13, 16.7, 2.1),
)
export const success = pen('M1.9 9.3l5.9 5.8L20.1 1.9', 3)

/** Its dot stands at 0, 0. */
const question = (size, width) =>
  scale(
    join(
      pen('M-3-7.9a3.05 3.05 0 1 1 4.7 2.6C.5-4.5 0-3.9 0-2.9', width / size),
      disc(0, 0, (width / size) * 0.62),
    ),
    size,
  )
/**
 * The question divides its stroke by its size before scaling, so 2.2 is the final width. Its dot
 * lands on 12, 16.7.
 */
export const help = join(ring(12, 12, 10, 2), move(question(1, 2.2), 12, 16.7))

const mark = it(question(6, 11.5), [34, 33, 85, 97])
export const helpRing = ring(59.5, 64.5, 54, 9)
export const helpDisc = cut(disc(63, 60, 58.5), grow(move(mark, 3, -3), 0.5))
export const helpMark = mark
