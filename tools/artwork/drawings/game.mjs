/*
 * Draws the icons around contests and play, from solid shapes and strokes. Where one part passes
 * in front of another, the front part is grown a little and cut from the rear one, so that a gap
 * keeps them apart even in a single colour.
 */
import {
  area,
  box,
  cut,
  disc,
  grow,
  join,
  overlap,
  pen,
  polygon,
  ring,
  soften,
  turn,
} from '../shapes.mjs'

const starAt = (x, y, r) =>
  polygon(
    ...Array.from({length: 10}, (_, i) => {
      // Tips and notches alternate every 36 degrees, starting with a tip straight up. Notches
      // reach 0.46 of the radius.
      const [reach, angle] = [i % 2 ? r * 0.46 : r, (i * Math.PI) / 5]
      return [x + reach * Math.sin(angle), y - reach * Math.cos(angle)]
    }),
  )

export const trophy = join(
  pen(
    'M6.7 2.2h10.6v7.5a5.3 5.3 0 0 1-10.6 0zM6.7 4.5H2.6v1.3a4.2 4.2 0 0 0 3.9 4.3M17.3 4.5h4.1v1.3a4.2 4.2 0 0 1-3.9 4.3M12 15v3.4M8.6 21.8c0-2 1.3-3.3 3.4-3.3s3.4 1.3 3.4 3.3zM6.9 21.8h10.2',
    1.8,
  ),
  soften(starAt(12, 8, 3.1), 0.2),
)

const sword = join(
  pen('M8.5 14.6V.2L10-2.2 11.5.2v14.4z', 1.3),
  pen('M7 15h6M10 15v5.6', 1.7),
)
const [falling, rising] = [turn(sword, -45, 10, 10), turn(sword, 45, 10, 10)]
/**
 * As wide as the sword's blade with its stroke, 8.5 - 0.65 to 11.5 + 0.65, and turned like the
 * rising sword, which lies in front.
 */
const blade = turn(box(7.85, 2, 4.3, 12), 45, 10, 10)
export const swords = join(cut(falling, grow(blade, 0.7)), rising)

const person = (x, top, size) =>
  join(
    disc(x, top + 3.1 * size, 3.1 * size),
    area(
      `M${x - 5.6 * size} ${top + 13.4 * size}v${-0.9 * size}a${5.6 * size} ${5.2 * size} 0 0 1 ${11.2 * size} 0v${0.9 * size}a${0.8 * size} ${0.8 * size} 0 0 1 ${-0.8 * size} ${0.8 * size}h${-9.6 * size}a${0.8 * size} ${0.8 * size} 0 0 1 ${-0.8 * size} ${-0.8 * size}z`,
    ),
  )
const front = person(5.6, 0.6, 1)
export const users = join(front, cut(person(11.3, 1.7, 0.84), grow(front, 1.1)))

export const shield = cut(
  area('M9 0l7.6 2.7v5.5c0 4.6-3 8-7.6 9.8-4.6-1.8-7.6-5.2-7.6-9.8V2.7z'),
  pen('M9 5.4v6.8M5.6 8.8h6.8', 2, {cap: 'Butt'}),
)

export const kite = soften(polygon([9, 0], [18, 8.4], [9, 33], [0, 8.4]), 0.8)

/**
 * Four lines through the hub make eight spokes. The rim then keeps only their parts between the
 * radii 2.6 and 9.
 */
const spokes = Array.from({length: 4}, (_, i) =>
  turn(pen('M12 3.5v19', 1.4), i * 45, 12, 13.2),
)
const pointer = soften(polygon([8.9, 0], [15.1, 0], [12, 6]), 0.5)
const rim = join(
  ring(12, 13.2, 9.4, 2),
  spokes.map(spoke =>
    cut(overlap(spoke, disc(12, 13.2, 9)), disc(12, 13.2, 2.6)),
  ),
  ring(12, 13.2, 2.7, 1.5),
)
export const wheel = join(cut(rim, grow(pointer, 1)), pointer)
