/*
 * Pins down the texts made from seconds, cents, counts and start times, including what missing
 * values give. The start times are checked on both sides of the clock changes, where a wrong
 * offset would shift the hour or the weekday.
 */
import {
  formatCountdownTimer,
  formatJackpot,
  formatPlayerPickCount,
  formatWinnings,
} from './formatters'
import {
  formatStartText,
  formatStartTextSplash,
  getDateTimeString,
} from './startTimes'

test.each([
  [undefined, ':00'],
  [0, ':00'],
  [9, ':09'],
  [59, ':59'],
  [60, '1:00'],
  [599, '9:59'],
  [601, '10:01'],
  [3661, '1:01:01'],
])('%s seconds read %s', (seconds, text) => {
  expect(formatCountdownTimer(seconds)).toBe(text)
})

// A jackpot is rounded to whole dollars, so 249 cents read $2 and 250 read $3, while winnings keep
// their cents. Zero gives no text in either.
test.each([
  [undefined, '', ''],
  [0, '', ''],
  [1, '$0', '$0.01'],
  [50, '$1', '$0.50'],
  [249, '$2', '$2.49'],
  [250, '$3', '$2.50'],
  [123_456_700, '$1,234,567', '$1,234,567'],
])(
  '%s cents are a jackpot of "%s" and winnings of "%s"',
  (cents, jackpot, winnings) => {
    expect(formatJackpot(cents)).toBe(jackpot)
    expect(formatWinnings(cents)).toBe(winnings)
  },
)

test.each([
  [null, ''],
  [0, '0'],
  [999, '999'],
  [1_234_567, '1,234,567'],
])('%s picks read "%s"', (count, text) => {
  expect(formatPlayerPickCount(count)).toBe(text)
})

/**
 * Stands in for the translator and returns the options as JSON, so the tests can read the values
 * that would be filled in.
 */
const t = (_: string, options: object = {}) => JSON.stringify(options)

test.each([
  ['2024-07-10T23:30:00Z', 'Wed', '7:30 PM', '4:30 PM'],
  ['2024-07-11T00:30:00Z', 'Wed', '8:30 PM', '5:30 PM'],
  ['2024-01-11T01:00:00Z', 'Wed', '8:00 PM', '5:00 PM'],
  // The clocks change on Sundays, in the west three hours later.
  ['2024-03-09T15:00:00Z', 'Sat', '10:00 AM', '7:00 AM'],
  ['2024-03-10T07:00:00Z', 'Sun', '3:00 AM', '11:00 PM'],
  ['2024-11-03T05:59:00Z', 'Sun', '1:59 AM', '10:59 PM'],
  ['2024-11-03T06:00:00Z', 'Sun', '1:00 AM', '11:00 PM'],
])('%s starts on %s at %s, in the west at %s', (start, day, time, timePT) => {
  expect(getDateTimeString(start)).toBe(`${time} ET`)
  expect(JSON.parse(formatStartText(start, 'key', t))).toEqual({day, time})
  expect(JSON.parse(formatStartTextSplash(start, 'key', t))).toEqual({
    day,
    time,
    timePT,
  })
})

// 'soon' is not empty but cannot be parsed as a date, so it tests more than the check for a
// missing start.
test.each(['', undefined, 'soon'])('the start %j gives no text', noStart => {
  expect(getDateTimeString(noStart)).toBe('')
  expect(formatStartTextSplash(noStart, 'key', t)).toBe('')
})
