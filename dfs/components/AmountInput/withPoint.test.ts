/*
 * Checks how a typed comma is read, first for single changes and then key by key, with the cents
 * of each step passed on to the next.
 */
import {withPoint} from './withPoint'

test.each([
  ['a comma as the decimal key', '10,', '10', '10.'],
  ['the same behind grouped thousands', '$ 1,234,', '$ 1,234', '$ 1,234.'],
  ['a pasted amount with cents', '10,50', '$ 100', '10.50'],
  ['pasted thousands', '1,250', '', '1,250'],
  ['a digit taken from grouped thousands', '$ 1,23', '$ 1,234', '$ 1,23'],
  ['the first one taken', '$ ,234', '$ 1,234', '$ ,234'],
])('%s', (_, typed, shown, expected) => {
  expect(withPoint(typed, shown).text).toBe(expected)
})

const withCents = (text: string) => /^\d*\.?\d{0,2}/.exec(text)?.[0] ?? ''
const whole = (text: string) => text.split('.')[0] ?? ''

test.each([
  ['10,000', '10000', '10000'],
  ['10,000,000', '10000000', '10000000'],
  ['10,5', '10.5', '10'],
  ['10,50,', '10.50', '10'],
  ['10.505', '10.50', '10'],
  ['.50', '.50', ''],
  ['1250', '1250', '1250'],
])('"%s", key by key', (keys, inCents, inDollars) => {
  // Plays a field that drops commas and reformats each result. In whole dollars "10,00" still
  // shows 10, but the third 0 makes the comma a thousands mark and 10000 appears.
  const type = (show: (text: string) => string) => {
    let [shown, cents] = ['', '']
    for (const key of keys) {
      const read = withPoint(shown + key, shown, cents)
      cents = read.cents
      shown = show(read.text.replaceAll(',', ''))
    }
    return shown
  }
  expect([type(withCents), type(whole)]).toEqual([inCents, inDollars])
})
