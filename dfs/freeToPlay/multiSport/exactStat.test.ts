/*
 * Checks how typed text is read as a whole number within a range, each row giving the text, the
 * range and the expected outcome.
 */
import {readExactStat} from './exactStat'

const usual = {min: 0, max: 999}
const tens = {min: 10, max: 25}
const below = {min: -20, max: -5}

test.each([
  ['', usual, 'empty'],
  ['0', usual, 'value 0'],
  ['007', usual, 'value 7'],
  ['4.', usual, 'value 4'],
  ['12ab', usual, 'value 12'],
  ['999', usual, 'value 999'],
  ['1000', usual, 'outOfRange'],
  ['-1', usual, 'outOfRange'],
  ['ab', usual, 'notANumber'],
  ['  ', usual, 'notANumber'],
  ['-', usual, 'notANumber'],
  // On the way to 15, 10 and 012.
  ['1', tens, 'unfinished 1'],
  ['15', tens, 'value 15'],
  ['0', tens, 'unfinished 0'],
  ['3', tens, 'outOfRange'],
  ['26', tens, 'outOfRange'],
  ['-', below, 'unfinished -'],
  ['-1', below, 'unfinished -1'],
  ['-12', below, 'value -12'],
  ['12', below, 'outOfRange'],
])('“%s” in %o is %s', (typed, range, expected) => {
  // Kind stands before text in each result, so {kind: 'value', text: '7'} joins to 'value 7' and a
  // lone kind stays one word.
  expect(Object.values(readExactStat(typed, range)).join(' ')).toBe(expected)
})
