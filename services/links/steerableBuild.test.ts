/*
 * Checks which links count as steering a build and how their parameters replace the defaults.
 */
import {getURLParameters, isSteerableBuild} from './steerableBuild'

const PREFIX = 'vaskpelto://steerablebuilds'

// The prefix must end where a path or query starts, so an extra X after it is refused.
test.each([
  [`${PREFIX}/?environment=qa1`, true],
  [`${PREFIX}?configId=7`, true],
  [`${PREFIX}X/?environment=qa1`, false],
  ['vaskpelto://play', false],
  [null, false],
])('%s steers the build: %s', (url, expected) => {
  expect(isSteerableBuild(url, PREFIX)).toBe(expected)
})

test('a link gives its parameters, and the rest keep their defaults', () => {
  const params = {environment: 'production', configId: null}
  // Covers three cases: %2F is decoded, an empty environment keeps its default, and #top is cut
  // off.
  const url = `${PREFIX}/?configId=a%2Fb&environment=#top`
  expect(getURLParameters({url, params})).toEqual({
    environment: 'production',
    configId: 'a/b',
  })
  expect(getURLParameters({url: null, params})).toEqual(params)
})
