/*
 * Builds the marks for a pick's result; each has a colour to fall back on.
 */
import * as art from './artwork/results'
import {glyph} from './drawing'

const GREEN = '#00C11D'
const GREY = '#A1A1A1'

/**
 * An empty colour counts as missing here, so '' gives green as null does.
 */
export const Correct = glyph(art.correct, {
  box: [22, 17],
  fallback: GREEN,
  neverEmpty: true,
})
export const Incorrect = glyph(art.incorrect, {
  box: [20, 20],
  fallback: GREY,
  neverEmpty: true,
})
export const Tied = glyph(art.tied, {
  box: [16, 10],
  fallback: GREY,
  neverEmpty: true,
})
export const Canceled = glyph(art.canceled, {
  box: [18, 18],
  fallback: GREEN,
  neverEmpty: true,
  evenOdd: true,
})
