/*
 * Draws an outlined word and two circling arrows, one the other's half turn.
 */
import {hollowRow} from '../capitals.mjs'
import {join, pen, turn} from '../shapes.mjs'

export const word = hollowRow('UPDATE', [1.7, 16.6, 305.3, 66])

const arrow = pen('M206 172A50 50 0 0 0 112.7 147M141 147H112.7V118.5', 8)
export const arrows = join(arrow, turn(arrow, 180, 156, 172))
