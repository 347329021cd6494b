/*
 * Pins down how cents, dollars and plain numbers become text, sign and rounding included.
 */
import {formatCents, formatDollars, formatNumber} from './money'

// Cents beyond one dollar are cut toward zero, not rounded: 199 gives $1 and -250 gives -$2. The
// -0.4 rounds to zero, which must not keep its minus.
test.each([
  [0, '$0'],
  [-0, '$0'],
  [5, '$0.05'],
  [50, '$0.5'],
  [99, '$0.99'],
  [100, '$1'],
  [199, '$1'],
  [-99, '-$0.99'],
  [-250, '-$2'],
  [-0.4, '$0'],
  [123_456, '$1,234'],
  [123_456_789, '$1,234,567'],
  ['250', '$2'],
  ['soon', '$0'],
  [undefined, '$0'],
  [Number.POSITIVE_INFINITY, '$0'],
])('%s cents are shown as %s', (cents, text) => {
  expect(formatCents(cents)).toBe(text)
})

test.each([
  [500, 'exceptZero', '+$5'],
  [-500, 'exceptZero', '-$5'],
  [0, 'exceptZero', '$0'],
  [-99, 'never', '$0.99'],
  [-500, 'never', '$5'],
  [0, 'always', '+$0'],
] as const)('%s cents with the sign "%s" are %s', (cents, sign, text) => {
  expect(formatCents(cents, sign)).toBe(text)
})

test.each([
  [12_345, '$123.45'],
  [12_340, '$123.4'],
  [-12_300, '-$123'],
])('%s uncut cents are %s', (cents, text) => {
  expect(formatCents(cents, 'auto', false)).toBe(text)
})

// As a binary number 1.005 lies just below the half, yet it must round up to 1.01.
test.each([
  [12.5, '+$12.50'],
  [-12.5, '-$12.50'],
  [1.005, '+$1.01'],
  [12, '$12'],
  [-3, '-$3'],
  ['12', undefined],
  [Number.NaN, undefined],
])('%s dollars are %s', (dollars, text) => {
  expect(formatDollars(dollars)).toBe(text)
})

// Three decimals are kept unless more are asked for: 0.12345 ends as 0.123, or with four as
// 0.1235.
test.each([
  [1234, 0, '1,234'],
  [-1234.5, 2, '-1,234.50'],
  [0.12345, 0, '0.123'],
  [0.12345, 4, '0.1235'],
  [null, 0, ''],
])('the number %s with at least %s decimals is "%s"', (value, least, text) => {
  expect(formatNumber(value, least)).toBe(text)
})
