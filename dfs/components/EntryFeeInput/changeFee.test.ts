/*
 * Pins what a typed text does to the fee while limits are applied on every change, along with the
 * starting text for a fee in cents.
 */
import {changeFee, dollars, type FeeLimits} from './changeFee'

const change = (typed: string, limits: FeeLimits) => {
  // A refused text stays undefined as a whole, while an emptied field gives a tuple whose null fee
  // turns into undefined.
  const result = changeFee(typed, limits)
  return result && [result.text, result.fee?.toNumber(), result.exceededMax]
}

const none = {}
const fromFive = {min: 500, max: 10_000}
const fromQuarter = {min: 25, max: 10_000}

// With a minimum of 25 cents, "0.1" has three characters and may still grow, so its 10 cents
// stand; "0.10" has four and is raised to "0.25".
test.each<[string, FeeLimits, ReturnType<typeof change>]>([
  ['12.345', none, undefined],
  ['1.2.', none, undefined],
  ['$1,250.00', none, ['1250.00', 125_000, undefined]],
  ['', fromFive, ['', undefined, undefined]],
  ['.', none, ['.', 0, undefined]],
  ['5.', none, ['5.', 500, undefined]],
  ['.29', none, ['.29', 29, undefined]],
  ['150', {min: 500, max: 0}, ['150', 15_000, undefined]],
  ['2', fromFive, ['5.00', 500, false]],
  ['.', fromFive, ['5.00', 500, false]],
  ['5', fromFive, ['5', 500, false]],
  ['100', fromFive, ['100', 10_000, false]],
  ['100.01', fromFive, ['100', 10_000, true]],
  ['26', {min: 500, max: 2550}, ['25.5', 2550, true]],
  ['0.1', fromQuarter, ['0.1', 10, false]],
  ['0.10', fromQuarter, ['0.25', 25, false]],
])('%j within %j', (typed, limits, expected) => {
  expect(change(typed, limits)).toEqual(expected)
})

test.each([
  [1000, '10'],
  [1250, '12.5'],
  [undefined, ''],
])('%s cents start as "%s"', (cents, text) => {
  expect(dollars(cents)).toBe(text)
})
