/*
 * Checks the word helpers and the countdown that pads its parts with lpad. The cases sit at the
 * edges: teens among the ordinals, numbers on both sides of 1 to 99, and texts at and just over
 * the longest length.
 */
import {getTimeRemaining} from './startTime'
import {
  formatPrizeText,
  humanizeNumber,
  lpad,
  ordinal,
  toTitleCase,
} from './words'

test('ordinals', () => {
  const numbers = [1, 2, 3, 4, '11', 12, 13, 21, 23, 102, 111, 112]
  expect(numbers.map(ordinal).join(' ')).toBe(
    '1st 2nd 3rd 4th 11th 12th 13th 21st 23rd 102nd 111th 112th',
  )
})

test('numbers in words', () => {
  const numbers = [1, 12, 19, 20, 45, 90, 99, 0, 100, -3]
  expect(numbers.map(humanizeNumber)).toEqual([
    'one',
    'twelve',
    'nineteen',
    'twenty',
    'forty five',
    'ninety',
    'ninety nine',
    0,
    100,
    -3,
  ])
})

test('texts that are filled, cased and cut', () => {
  // The pad is repeated whole, so two missing places filled with "ab" give five characters, more
  // than the width of 3.
  expect([lpad(5, 2), lpad(123, 2), lpad(5, 3, 'ab')]).toEqual([
    '05',
    '123',
    'abab5',
  ])
  expect(toTitleCase("o'NEIL mcDONALD 3rd")).toBe("O'neil Mcdonald 3rd")
  expect(formatPrizeText('')).toBe('a great prize')
  expect(formatPrizeText('x'.repeat(60))).toBe('x'.repeat(60))
  expect(formatPrizeText('x'.repeat(61))).toBe(`${'x'.repeat(60)}…`)
})

// Parts are cut, not rounded: 9.5 seconds show as 09 and 59,999 ms as 59 seconds. The 130 hours
// show that nothing turns into days.
test.each([
  [((5 * 60 + 3) * 60 + 9.5) * 1000, ' 5', '03', '09'],
  [130 * 3_600_000, '130', '00', '00'],
  [59_999, ' 0', '00', '59'],
])('%s ms before the start', (totalMs, hours, minutes, seconds) => {
  const currentTime = Date.UTC(2024, 3, 11)
  const scheduledTime = new Date(currentTime + totalMs).toISOString()
  expect(getTimeRemaining({scheduledTime, currentTime})).toEqual({
    hours,
    minutes,
    seconds,
    totalMs,
  })
  // Without a start there are no parts at all, not even zeros.
  expect(getTimeRemaining({scheduledTime: undefined, currentTime})).toEqual({})
})
