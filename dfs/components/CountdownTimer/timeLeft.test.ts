/*
 * Checks the countdown text against a fixed present, so that no case depends on the real clock.
 */
import {timeLeft} from './timeLeft'

const now = Date.parse('2027-01-01T12:00:00Z')
const inTime = (hours: number, minutes = 0, seconds = 0) =>
  now + ((hours * 60 + minutes) * 60 + seconds) * 1000

// The threshold compares whole hours: 48:59 floors to 48, which isn't above 48, while 49 hours
// become floor(49 / 24) = 2 days.
test.each([
  ['hours, minutes and seconds', inTime(1, 2, 3), undefined, '01:02:03'],
  ['more than 99 hours', inTime(100), undefined, '100:00:00'],
  ['just passed', now - 1, undefined, '00:00:00'],
  ['no date', 'soon', undefined, '00:00:00'],
  ['past the threshold', inTime(49), 48, '2 Days'],
  ['an hour that isn’t whole', inTime(48, 59), 48, '48:59:00'],
  ['a date text', '2027-01-01T13:00:00Z', undefined, '01:00:00'],
])('%s', (_, end, threshold, text) => {
  expect(timeLeft(end, now, threshold)).toBe(text)
})
