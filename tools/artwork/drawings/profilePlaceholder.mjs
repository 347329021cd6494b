/*
 * Draws an outlined word and a pencil writing a wavy line.
 */
import {hollowRow} from '../capitals.mjs'
import {
  hollow,
  join,
  move,
  overlap,
  pen,
  polygon,
  soften,
  turn,
} from '../shapes.mjs'

export const word = hollowRow('SIGN UP', [3.5, 16.6, 305.3, 62])

const upright = soften(
  polygon([0, 0], [23, -44], [23, -178], [-23, -178], [-23, -44]),
  5,
)
const lines = join(
  hollow(upright, 8),
  overlap(upright, pen('M-30-46H30M-30-148H30', 8)),
)
/**
 * The pencil is drawn upright with its tip at 0, 0, so it turns about the tip, which then lands on
 * 96, 236.
 */
const leaning = shape => move(turn(shape, 42), 96, 236)
export const pencil = move(leaning(upright), 7, -6)
export const strokes = join(
  leaning(lines),
  pen('M104 244c22-18 36-12 34 0s20 10 34 0 26-8 28 0 24 6 44 0', 8),
)
