/*
 * Covers the edges of both formats: 11 to 13 take "th" in every hundred, a missing number reads
 * "n/a", and a badge is empty at zero and capped above 99.
 */
import {formatMyContestsBadge, ordinalSuffixOf} from './counts'

test.each([
  [1, '1st'],
  [2, '2nd'],
  [3, '3rd'],
  [4, '4th'],
  [11, '11th'],
  [22, '22nd'],
  [101, '101st'],
  [111, '111th'],
  [112, '112th'],
  [113, '113th'],
  [undefined, 'n/a'],
])('%s as an ordinal', (number, text) => {
  expect(ordinalSuffixOf(number)).toBe(text)
})

test.each([
  [0, ''],
  [undefined, ''],
  [99, '99'],
  [100, '99+'],
])('a badge for %s live entries', (liveEntryCount, badge) => {
  expect(formatMyContestsBadge({liveEntryCount})).toBe(badge)
})
