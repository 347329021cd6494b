/*
 * Draws the small controls of the interface, mostly as single strokes with a few solid shapes
 * joined to them. Each icon has its own grid, so coordinates can't be carried from one to another
 * unscaled.
 */
import {box, cut, disc, flip, grow, join, pen, ring} from '../shapes.mjs'

export const close = pen('M2.2 2.2 15.8 15.8M15.8 2.2 2.2 15.8', 3)
export const chevronLeft = pen('M8.5 1.6 1.5 9l7 7.4', 2.4)
/**
 * The left chevron spans 1.5 to 8.5, so a mirror at 5, its middle, keeps it in place.
 */
export const chevronRight = flip(chevronLeft, 5)
export const angleDown = pen('M1.8 1.8 9 8.2l7.2-6.4', 3)
export const leftArrow = pen('M20.5 12h-17M10.5 5l-7 7 7 7', 2.2)
export const arrows = pen(
  'M4.9 18.8V1.4M1.2 5.2l3.7-3.8 3.7 3.8M13.1 1.2v17.4M9.4 14.8l3.7 3.8 3.7-3.8',
  2,
)
export const moreOptions = join(
  disc(12, 4.8, 2),
  disc(12, 12, 2),
  disc(12, 19.2, 2),
)
export const plus = pen('M10 2.2v15.6M2.2 10h15.6', 2.6)
export const plusSquare = join(
  cut(box(0, 0.5, 14, 14, 3.2), box(1.5, 2, 11, 11, 1.7)),
  pen('M7 4.6v5.8M4.1 7.5h5.8', 1.5),
)
export const search = join(
  ring(10.3, 10.3, 7, 2.2),
  pen('M15.6 15.6l5.3 5.3', 2.6),
)
export const externalLink = pen(
  'M18.5 13.8V18a2.7 2.7 0 0 1-2.7 2.7H5.9A2.7 2.7 0 0 1 3.2 18V8.2a2.7 2.7 0 0 1 2.7-2.7h4.3M14.4 3.2h6.4v6.4M20.4 3.6 10.9 13.1',
  2,
)
export const edit = pen(
  'M1.8 18.2l.9-4.4L13.6 2.9a1.9 1.9 0 0 1 2.7 0l.8.8a1.9 1.9 0 0 1 0 2.7L6.2 17.3zM11.6 4.9l3.5 3.5',
  1.7,
)
export const remove = join(
  cut(box(2, 3, 20, 18, 4), box(4, 5, 16, 14, 2)),
  pen('M9 9l6 6M15 9l-6 6', 2),
)

/**
 * The knob is 2.4 wide and the track stops 1.2 short of it on both sides: with the knob at 15.5,
 * the track is open from 13.1 to 17.9.
 */
const slider = (y, knob) => {
  const upright = pen(`M${knob} ${y - 1.9}v3.8`, 2.4)
  return join(cut(pen(`M3 ${y}h18`, 2), grow(upright, 1.2)), upright)
}
export const sliders = join(slider(5, 15.5), slider(12, 8), slider(19, 13.5))
