/*
 * Pins down the small checks on names, ZIP codes, permission prompts, server addresses and values
 * of unknown shape. The cases sit mostly on the edges of a rule, such as 15 and 16 signs for a
 * league name. The prompt cases reckon from the current time, so they hold on whatever day they
 * run.
 */
import {getEnvFromBaseUrl} from './deviceReport'
import {
  millisecondsInDay,
  permissionRequestShouldDisplay,
  timeTillNextPrompt,
} from './prompts'
import {
  formatLabelsAsArray,
  getArrayFrom,
  getNumber,
  isFilteredString,
} from './reading'
import {hasNameSignsOnly, isValidLeagueName, isValidUSZip} from './validation'

test.each([
  ['ab', false],
  ['abc', true],
  ['x'.repeat(15), true],
  ['x'.repeat(16), false],
  ['    ', false],
  [12345, false],
])('the league name %s', (name, isValid) => {
  expect(isValidLeagueName(name)).toBe(isValid)
})

// Both the typographic and the plain apostrophe are refused, and so are letters with accents.
test.each([
  ['Team_7 Birdies', true],
  ['Dave’s League', false],
  ["Dave's League", false],
  ['Señores', false],
])('the signs of the name %s', (name, areTaken) => {
  expect(hasNameSignsOnly(name)).toBe(areTaken)
})

test.each([
  ['12345', true],
  ['12345-6789', true],
  ['1234', false],
  ['123456', false],
  ['12345-678', false],
  [' 12345', false],
])('the ZIP code "%s"', (zip, isValid) => {
  expect(isValidUSZip(zip)).toBe(isValid)
})

// The interval's last day counts as due: 30 of 30 days is enough, 29.9 is not. An interval of 0 is
// not due even after 100 days.
test.each([
  [29.9, 30, false],
  [30, 30, true],
  [100, 0, false],
])('%s days after a refusal for %s days', (days, lastInterval, isDue) => {
  const lastSeen = Date.now() - days * millisecondsInDay
  expect(permissionRequestShouldDisplay({lastSeen, lastInterval})).toBe(isDue)
  // The moment of the last prompt may also come as text and has to give the same answer.
  expect(
    permissionRequestShouldDisplay({lastSeen: `${lastSeen}`, lastInterval}),
  ).toBe(isDue)
})

test('a permission rests longer after each refusal, up to 90 days', () => {
  // 75 shows the cap: another 30 days would make 105, yet 90 is expected.
  expect([0, 30, 60, 75, 90].map(timeTillNextPrompt)).toEqual([
    30, 60, 90, 90, 90,
  ])
})

// The first address contains both "staging" and "qa1", and the earlier row of the table wins.
// "qa10" counts as QA1 because a part of the address is enough.
test.each([
  ['https://staging-qa1.test', 'Staging'],
  ['https://qa10.test', 'QA1'],
  ['https://api.test', 'Development'],
])('%s is called %s', (url, name) => {
  expect(getEnvFromBaseUrl(url)).toBe(name)
})

test('values that may have any shape', () => {
  const answer = {data: {groups: [{matchups: [1, 2]}]}}
  expect(getArrayFrom(answer, 'data.groups[0].matchups')).toEqual([1, 2])
  expect(getArrayFrom(answer, 'data')).toEqual([])
  expect(getArrayFrom(answer)).toEqual([])
  expect(getArrayFrom([1])).toEqual([1])
  expect([getNumber('12.5abc'), getNumber(7), getNumber(null)]).toEqual([
    12.5,
    7,
    null,
  ])
  expect(formatLabelsAsArray('live')).toEqual(['live'])
  expect(formatLabelsAsArray([])).toBeUndefined()
  expect(['g1', '', 'initialized', null].filter(isFilteredString)).toEqual([
    'g1',
  ])
})
