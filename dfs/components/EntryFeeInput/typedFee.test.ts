/*
 * Checks reading a typed fee and applying limits as two separate steps, then the text that a fee
 * in cents starts with.
 */
import Decimal from 'decimal.js'
import {atLimit, dollars, readFee} from './typedFee'

test.each([
  ['12.345', undefined],
  ['1.2.', undefined],
  ['$1,250.00', ['1250.00', 125_000]],
  ['', ['', undefined]],
  ['.', ['.', 0]],
  ['5.', ['5.', 500]],
  ['.29', ['.29', 29]],
])('%j reads as %j', (typed, expected) => {
  const read = readFee(typed)
  expect(read && [read.text, read.fee?.toNumber()]).toEqual(expected)
})

const fromFive = {min: 500, max: 10_000}

// Fees equal to a limit pass, as 500 and 10,000 do. A limit that is zero or absent switches off
// the other one too, so 15,000 stays uncut under a maximum of 500 without a minimum.
test.each([
  [0, fromFive, ['min', '5.00']],
  [499, fromFive, ['min', '5.00']],
  [500, fromFive, undefined],
  [10_000, fromFive, undefined],
  [10_001, fromFive, ['max', '100']],
  [2600, {min: 500, max: 2550}, ['max', '25.5']],
  [15_000, {min: 500, max: 0}, undefined],
  [15_000, {max: 500}, undefined],
])('a fee of %s within %j', (cents, limits, expected) => {
  const cut = atLimit(new Decimal(cents), limits)
  expect(cut && [cut.limit, cut.text]).toEqual(expected)
})

test.each([
  [1000, '10'],
  [1250, '12.5'],
  [undefined, ''],
])('%s cents start as "%s"', (cents, text) => {
  expect(dollars(cents)).toBe(text)
})
