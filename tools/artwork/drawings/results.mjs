/*
 * Draws the signs for a pick's outcome as plain strokes, each on its own grid.
 */
import {join, pen, ring} from '../shapes.mjs'

export const correct = pen('M2 9.3l5.8 5.7L20 2', 3.4)
export const incorrect = pen('M2 2l16 16M18 2 2 18', 2)
export const tied = pen('M1.4 1.6h13.2M1.4 8.4h13.2', 2.4)
export const canceled = join(
  ring(9, 9, 7.7, 2.2),
  pen('M3.8 3.8l10.4 10.4', 2.2, {cap: 'Butt'}),
)
