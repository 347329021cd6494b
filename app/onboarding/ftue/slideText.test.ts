/*
 * Checks the sizes and top margins of the introduction's texts on both sides of each threshold.
 */
import {slideTextSize, textTopShare} from './slideText'

// On 390 the share gives 0.0325 * 390 = 12.675, less than the font size, so the line height stays
// at 20.
test.each([
  [390, true, 20, 20],
  [667, false, 20, 20.01],
  [667, true, 20, 21.6775],
  [668, false, 20, 23.38],
  [699, true, 20, 24.465],
  [700, true, 22, 28],
])('on a window %d high (iOS: %s)', (height, isIOS, fontSize, lineHeight) => {
  const size = slideTextSize({width: 400, height}, isIOS)
  expect(size.fontSize).toBeCloseTo(fontSize)
  expect(size.lineHeight).toBeCloseTo(lineHeight)
})

test.each([
  ['a title', 'Welcome', 10, 0],
  ['99 characters', '', 99, 0.08],
  ['100 characters', undefined, 100, 0.05],
])('the room above a text with %s', (_, title, length, share) => {
  expect(textTopShare({title, text: 'x'.repeat(length)})).toBe(share)
})
