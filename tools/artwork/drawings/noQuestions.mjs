/*
 * Draws a clock with four ticks, one tick turned in quarters about its middle.
 */
import {join, pen, ring, turn} from '../shapes.mjs'

const [x, y] = [171.5, 170.6]
const hours = [0, 90, 180, 270].map(angle =>
  turn(pen(`M${x} ${y - 34}v5`, 5), angle, x, y),
)
export const clock = join(
  ring(x, y, 46, 8),
  hours,
  pen(`M${x} ${y - 22}V${y}l15 10`, 7),
)
