/*
 * Draws an outlined word and a magnifier whose handle is a thicker, separate stroke.
 */
import {hollowRow} from '../capitals.mjs'
import {join, pen, ring} from '../shapes.mjs'

export const word = hollowRow('SEARCH', [1.7, 16.6, 305.3, 66])

export const magnifier = join(
  ring(133, 153, 62, 8),
  pen('M179.7 199.7l14 14', 8),
  pen('M200 220l42 42', 20),
  pen('M98 153a35 35 0 0 1 35-35', 8),
)
