/*
 * Checks one pair of odds in each format, then the rounding of halves, exact decimal odds and odds
 * that come as text.
 */
import {formatOdds} from './odds'

test.each([
  [3, 2, 150, 2.5, 40],
  [1, 1, 100, 2, 50],
  [1, 2, -200, 1.5, 66.67],
  [10, 11, -110, 1.91, 52.38],
  [23, 20, 115, 2.15, 46.51],
  [1, 200, -20_000, 1.01, 99.5],
  [301, 200, 151, 2.51, 39.92],
])('%s/%s is %s, %s or %s%%', (num, denom, american, decimal, probability) => {
  const odds = {num, denom}
  expect(formatOdds(odds, 'American')).toBe(american)
  expect(formatOdds(odds, 'Decimal')).toBe(decimal)
  expect(formatOdds(odds, 'Probability')).toBe(probability)
  expect(formatOdds(odds, 'Fraction')).toBe(`${num}/${denom}`)
})

// -100 * 301 / 200 is -150.5, and `Math.round` takes a half toward the greater number, -150.
test('a half rounds upward, also below zero', () => {
  expect(formatOdds({num: 200, denom: 301}, 'American')).toBe(-150)
})

test('decimal odds to multiply with stay exact', () => {
  expect(formatOdds({num: 10, denom: 11}, 'Decimal', false)).toBe(21 / 11)
})

// Joined as text, 6 and 5 would make 65 and decimal odds of 13; added, they make 11 / 5 = 2.2.
test.each([
  [{num: '6', denom: '5'}, 120, 2.2],
  [{num: '10', denom: '9'}, 111, 2.11],
  [{num: 'soon', denom: 5}, undefined, undefined],
])('odds that come as text, %j, are %s or %s', (odds, american, decimal) => {
  expect(formatOdds(odds as never, 'American')).toBe(american)
  expect(formatOdds(odds as never, 'Decimal')).toBe(decimal)
})
