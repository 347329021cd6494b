/*
 * Pins down which changes to a list of milestones count: a moved start or end or another length
 * does, a new multiplier such as 3 for 2 doesn't.
 */
import {thresholdsDiffer} from './thresholdsDiffer'

const low = {tier: 1, multiplier: 2, start: 20, end: 30}
/**
 * The top milestone has no end, so an undefined one must compare as equal to it.
 */
const high = {tier: 2, multiplier: 5, start: 30}

test.each([
  ['the same list', [low, high], false],
  ['another payout', [{...low, multiplier: 3}, high], false],
  ['an end that is told as none', [low, {...high, end: undefined}], false],
  ['another start', [low, {...high, start: 31}], true],
  ['another end', [{...low, end: 29}, high], true],
  ['a milestone less', [low], true],
  ['a milestone more', [low, high, {...high, tier: 3}], true],
])('%s', (_, fresh, isOther) => {
  expect(thresholdsDiffer([low, high], fresh)).toBe(isOther)
})
