/*
 * Draws a helmet and a jersey as separate layers that can take a team's colours. Details are
 * trimmed against the shape they lie on, so that nothing sticks out past its edge.
 */
import {
  area,
  box,
  disc,
  extent,
  join,
  overlap,
  pen,
  shrink,
} from '../shapes.mjs'

const shell = area(
  'M38 4C59 4 73 17 75.5 35c.3 2.6-1 4.2-3.6 4.5L55 41.5c-3 .4-4.6 2.4-4.3 5.4L52 60c.3 3.4-1.6 5.6-5 5.6H27c-4.6 0-8.4-1.4-11.6-4.6C8 53.6 4 46 4 36 4 17.5 18.5 4 38 4z',
)
export const helmetBack = area(
  'M11 54c3 6 7.5 10.6 13 12.4l-2.6 5.6c-7-2.4-12.6-8-15-14.8z',
)
export const helmetOutline = shell
/**
 * Smaller than the outline by 2.2 all round, which leaves a rim when laid over it.
 */
export const helmetShell = shrink(shell, 2.2)
export const helmetShading = overlap(
  helmetShell,
  area('M0 0h46C24 8 14 24 16 62H0z'),
)
/**
 * Centre and radii of the ellipse that just fits the box around the shading, so it follows when
 * the helmet changes.
 */
const [left, top, right, bottom] = extent(helmetShading)
export const helmetShade = {
  cx: round((left + right) / 2),
  cy: round((top + bottom) / 2),
  rx: round((right - left) / 2),
  ry: round((bottom - top) / 2),
}
function round(value) {
  return Math.round(value * 100) / 100
}
export const helmetEar = disc(41, 50, 4.6)
export const helmetMask = pen(
  'M51 49.5h27.5c3 0 4.6 1.6 4.3 4.6l-1.3 13c-.5 5-3.6 8-8.6 8h-7c-3 0-5-1.2-6.4-3.8L52.5 59M52 59h29.6M66.5 49.5 68 75M71 40l8 9.5',
  3.6,
)

const body = area(
  'M11 0h8c.5 7 2.5 10.5 6 10.5S30.5 7 31 0h8c0 13 2.5 21.5 11 26v55.5c0 1.6-.9 2.5-2.5 2.5h-45C.9 84 0 83.1 0 81.5V26C8.5 21.5 11 13 11 0z',
)
/**
 * The stroke follows the body's own edge, so half of its width of 5 falls outside and is trimmed,
 * leaving a band of 2.5.
 */
const leftHole = overlap(
  body,
  pen('M11 0c0 13-2.5 21.5-11 26', 5, {cap: 'Square'}),
)
const rightHole = overlap(
  body,
  pen('M39 0c0 13 2.5 21.5 11 26', 5, {cap: 'Square'}),
)
export const jerseyBody = body
export const jerseyArmholes = join(leftHole, rightHole)
export const jerseyNeck = area('M18 0h14c-.7 7.5-3 11-7 11s-6.3-3.5-7-11z')
export const jerseyCollar = overlap(
  pen('M17.7-2C18 9 20.7 12.3 25 12.3S32 9 32.3-2', 2.8),
  box(0, 0, 50, 84),
)
