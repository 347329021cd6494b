/*
 * Draws a clock with an arrow turning back, as one stroke.
 */
import {pen} from '../shapes.mjs'

export const history = pen(
  'M2 2.4v4.7h4.7M2.3 6.8A8.1 8.1 0 1 1 1.9 11.3M10.1 5.7v4.5l3 1.8',
  1.8,
)
