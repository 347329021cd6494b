/*
 * Checks that values naming no moment give undefined instead of a day.
 */
import {momentOf} from './momentOf'

test.each([
  [undefined, undefined],
  [null, undefined],
  ['', undefined],
  ['soon', undefined],
  ['2027-01-01T13:05:00', 'Jan 1'],
])('%j is the day %s', (value, day) => {
  expect(momentOf(value)?.format('MMM D')).toBe(day)
})
