/*
 * Pins down how amounts are shown, converted and checked. Most cases sit at an edge: a rounding
 * half, the step to a shorter form, a missing or unreadable value, or a limit met exactly.
 */
import Decimal from 'decimal.js'
import {
  centsToDollars,
  currencyStringToCents,
  formatCurrency,
  formatNumber,
  multiplyPayout,
  validateDeposits,
} from './money'

// Values are cents unless `isCents` is false. Shortening is decided before rounding: 99999 cents
// are under a thousand dollars and stay "$999.99", while 99999999 cents are 999.99999 thousands,
// which round to "$1,000.0k" and not to a million. Negative amounts are not shortened.
test.each([
  [{value: 123456}, '$1,234.56'],
  [{value: new Decimal(100000)}, '$1,000.00'],
  [{value: 100000, truncateDecimals: true}, '$1,000'],
  [{value: 123456, truncateDecimals: true}, '$1,234.56'],
  [{value: 123456, showDecimals: false}, '$1,235'],
  [{value: 1234.5, isCents: false}, '$1,234.50'],
  [{value: '123456789012'}, '$1,234,567,890.12'],
  [{value: -1250}, '-$12.50'],
  [{value: 0}, '$0.00'],
  [{value: undefined}, '$--'],
  [{value: 'abc', showDollarSign: false}, '--'],
  [{value: 150000, truncate: 'k'}, '$1.5k'],
  [{value: 125000, truncate: 'k'}, '$1.3k'],
  [{value: 100000, truncate: 'k'}, '$1k'],
  [{value: 99999, truncate: 'k'}, '$999.99'],
  [{value: 99999999, truncate: 'k'}, '$1,000.0k'],
  [{value: -150000, truncate: 'k'}, '-$1,500.00'],
  [{value: 250000000, truncate: 'm'}, '$2.5 mill'],
  [{value: 100000000, truncate: 'm'}, '$1 mill'],
  [{value: 50000000, truncate: 'm'}, '$500k'],
  [{value: 99999, truncate: 'm', truncateDecimals: true}, '$999.99'],
] as const)('%j reads %s', (options, text) => {
  expect(formatCurrency(options)).toBe(text)
})

// Halves round away from zero, so -2.5 reads "-3". The sign is taken after rounding, which keeps
// -0.001 from reading "-0.00".
test.each([
  [{value: 1234.005}, '1,234.01'],
  [{value: -2.5, decimalPlaces: 0}, '-3'],
  [{value: -0.001}, '0.00'],
  [{value: 1e21, decimalPlaces: 0}, '1,000,000,000,000,000,000,000'],
  [{value: 0.12345, decimalPlaces: 4}, '0.1235'],
  [{value: 'x'}, 'NaN'],
])('the number %j reads %s', (options, text) => {
  expect(formatNumber(options)).toBe(text)
})

test('amounts convert without losing or making up cents', () => {
  expect(centsToDollars(1999)).toBe(19.99)
  expect(currencyStringToCents('12.345').toNumber()).toBe(1235)
  expect(currencyStringToCents('12.').toNumber()).toBe(1200)
  // An empty field counts as zero, but a lone dot is no number.
  expect(currencyStringToCents('').toNumber()).toBe(0)
  expect(currencyStringToCents('.').isNaN()).toBe(true)
  // 499.5 cents are cut to 499, not rounded up.
  expect(multiplyPayout(1.5, 333).toNumber()).toBe(499)
  expect(multiplyPayout(3.333, new Decimal(500)).toNumber()).toBe(1666)
  // In floating point this is 114.99999999999999.
  expect(multiplyPayout(1.15, 100).toNumber()).toBe(115)
})

const limits = {min: 1000, max: 50000}

// Both bounds are inclusive. An unreadable amount counts as below the minimum, whereas an
// undefined bound excludes nothing, because comparisons with it are false.
test.each([
  [1000, limits, []],
  [50000, limits, []],
  [500, {...limits, userDepositLimit: 400}, ['BelowMin', 'AboveUserLimit']],
  [2000, {...limits, userDepositLimit: 1500}, ['AboveUserLimit']],
  [2000, {...limits, userDepositLimit: 0}, []],
  [50001, limits, ['AboveMax']],
  ['nothing', limits, ['BelowMin']],
  [1, {min: undefined, max: undefined}, []],
] as [number | string, object, string[]][])(
  'a deposit of %s within %j',
  (depositAmount, within, problems) => {
    // `within` is spread last so that its explicit undefined bounds override the usual ones.
    const check = validateDeposits({...limits, depositAmount, ...within})
    expect(check).toEqual({
      isValid: !problems.some(problem => problem !== 'AboveUserLimit'),
      isAmountBelowMin: problems.includes('BelowMin'),
      isAmountAboveMax: problems.includes('AboveMax'),
      isAmountAboveUserLimit: problems.includes('AboveUserLimit'),
    })
  },
)
