/*
 * Checks which choices can no longer be picked, first by status and multiplier, then by the
 * probability bounds of the wheels.
 */
import {isChoiceInvalid, isWheelsChoiceInvalid} from './choiceValidity'

test.each([
  ['a fair choice', {choiceData: {multiplier: 1.01}}, false],
  ['one that pays nothing more', {choiceData: {multiplier: 1}}, true],
  ['one without a multiplier', {}, false],
  ['a disabled one', {status: 'disabled', choiceData: {multiplier: 3}}, true],
])('%s', (_, choice, isInvalid) => {
  expect(isChoiceInvalid({_id: 'c', ...choice})).toBe(isInvalid)
})

// Both bounds are themselves allowed, and a choice whose probability is unknown passes.
test.each([
  [0.2, false],
  [0.8, false],
  [0.81, true],
  [0.19, true],
  [undefined, false],
])('a probability of %s on the wheels', (probability, isInvalid) => {
  const choice = {_id: 'c', choiceData: {multiplier: 2, probability}}
  const bounds = {minimumChoiceProbability: 0.2, maximumChoiceProbability: 0.8}
  expect(isWheelsChoiceInvalid({choice, ...bounds})).toBe(isInvalid)
})
