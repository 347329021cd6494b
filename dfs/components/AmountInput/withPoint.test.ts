import {withPoint} from './withPoint'

test.each([
  ['a comma as the decimal key', '10,', '10', '10.'],
  ['the same behind grouped thousands', '$ 1,234,', '$ 1,234', '$ 1,234.'],
  ['a pasted amount with cents', '10,50', '$ 100', '10.50'],
  ['pasted thousands', '1,250', '', '1,250'],
  ['a digit taken from grouped thousands', '$ 1,23', '$ 1,234', '$ 1,23'],
  ['the first one taken', '$ ,234', '$ 1,234', '$ ,234'],
])('%s', (_, typed, shown, expected) => {
  expect(withPoint(typed, shown)).toBe(expected)
})
