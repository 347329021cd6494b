/*
 * Checks withdrawalProblem at its edges: texts are dollars and the balance is cents, so "50" just
 * fits into 5000 and "50.01" doesn't.
 */
import Decimal from 'decimal.js'
import {withdrawalProblem} from './amountCheck'

const balance = new Decimal(5000)

test.each([
  ['', balance, 'belowLimit'],
  ['.', balance, 'belowLimit'],
  ['9.99', balance, 'belowLimit'],
  ['10', balance, undefined],
  ['10.5', balance, undefined],
  ['50', balance, undefined],
  ['50.01', balance, 'aboveLimit'],
  ['10', undefined, 'aboveLimit'],
])('withdrawing "%s" of %s', (text, withdrawable, problem) => {
  expect(withdrawalProblem(text, withdrawable)).toBe(problem)
})
