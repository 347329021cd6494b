/*
 * Draws an outlined word and two circling arrows, one the other's half turn.
 */
import {hollowRow} from '../capitals.mjs'
import {join, pen, turn} from '../shapes.mjs'

export const word = hollowRow('RELOAD', [1.7, 16.6, 305.3, 66])

const arrow = pen('M248 155A92 92 0 0 0 73.1 115M116.1 115H73.1V72', 8)
export const arrows = join(arrow, turn(arrow, 180, 156, 155))
