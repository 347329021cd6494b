/*
 * Draws an outlined word, a small bell and a large one, filled and outlined, and the ring and
 * figure of its badge. The large bells share one silhouette and differ in their lean.
 */
import {hollowRow} from '../capitals.mjs'
import {
  area,
  box,
  disc,
  hollow,
  join,
  overlap,
  pen,
  polygon,
  ring,
  soften,
  turn,
} from '../shapes.mjs'

export const smallBell = join(
  pen(
    'M3.1 18.4C5.4 16.4 5.7 13.8 5.7 10a6.8 6.8 0 0 1 13.6 0c0 3.8.3 6.4 2.6 8.4z',
    2.2,
  ),
  disc(12.5, 1.4, 1.4),
  overlap(disc(12.5, 21, 3), box(9, 21, 7, 3)),
)

export const word = hollowRow('NOTIFY ME', [1.2, 19.6, 320.3, 61], {
  thickness: 10.5,
})

/**
 * The box starts at the disc's centre line, 155, so only the lower half of the disc shows as the
 * clapper.
 */
const silhouette = join(
  area(
    'M0 138C17 123 19 104 19 72a47 47 0 0 1 41-46.6V12a9 9 0 0 1 18 0V25.4a47 47 0 0 1 41 46.6C119 104 121 123 138 138a7 7 0 0 1-4 13H4a7 7 0 0 1-4-13z',
  ),
  overlap(disc(69, 155, 23), box(40, 155, 60, 30)),
)
export const bell = it(turn(silhouette, -6), [116.7, 73.6, 273.6, 266.5])
export const bellOutline = it(
  hollow(turn(silhouette, -15), 7),
  [111.7, 72, 278.7, 264.1],
)
export const badgeRing = ring(81.75, 82.9, 31.3, 7.4)
export const one = soften(
  polygon(
    [85.4, 66.3],
    [85.4, 98],
    [77.4, 98],
    [77.4, 76.2],
    [69.5, 78.8],
    [69.5, 72],
    [78.6, 66.3],
  ),
  0.8,
)
