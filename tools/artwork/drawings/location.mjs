/*
 * Draws the outlined words and the pictures for locating the player: a map pin in two sizes, a
 * globe in two leanings and a slanted cross. The pin's fill and lines are separate shapes, offset
 * slightly from each other.
 */
import {hollowRow} from '../capitals.mjs'
import {
  area,
  cut,
  disc,
  hollow,
  join,
  move,
  pen,
  ring,
  scale,
  turn,
} from '../shapes.mjs'

export const locate = hollowRow('LOCATE', [6, 17, 305, 66.4])
export const locateHigher = move(locate, -2, 0)
export const noPlay = hollowRow('NO PLAY', [20, 19.5, 291, 61], {
  thickness: 10.8,
})

const HOLE = 29
const solidPin = area(
  'M154 25a64 64 0 0 1 64 64c0 43-41 77-57.5 124a6.9 6.9 0 0 1-13 0C131 166 90 132 90 89a64 64 0 0 1 64-64z',
)
/**
 * The ring's radius is the hole's plus half the stroke: for 8 that is 33, so the stroke runs from
 * 29 to 37 and leaves the hole open.
 */
const lines = width =>
  join(hollow(solidPin, width), ring(154, 89, HOLE + width / 2, width))
export const pin = cut(solidPin, disc(154, 89, HOLE))
export const pinLines = move(lines(8), 0.5, 4.4)

/**
 * Shrinks about the pin's foot, which lands on 201.5, 108. Strokes shrink too, from 8 to 2.56.
 */
const little = shape => move(scale(move(shape, -154, -217), 0.32), 201.5, 108)
export const smallPin = little(pin)
export const smallPinLines = move(little(lines(8)), 0.5, 0.5)

/** A desk globe around 0, 0. */
const standing = join(
  ring(0, 0, 60, 8),
  pen('M0-60C-33-36-33 36 0 60M0-60C33-36 33 36 0 60M-60 0H60', 8),
  pen('M-50.8-60.5A79 79 0 1 0 60.5 50.8M-50.8-60.5-41-48M60.5 50.8 48 41', 8),
  pen('M0 79V123.5M-56 123.5H56', 8),
)
const globeAt = (x, y, lean) => move(turn(standing, lean), x, y)
export const globe = globeAt(154, 126, 5)
export const turnedGlobe = globeAt(150, 124.5, -3)

export const cross = turn(pen('M142.3 97h41.4M163 76.3v41.4', 5.6), 30, 163, 97)
