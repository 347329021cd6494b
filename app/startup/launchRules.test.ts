/*
 * Checks the pure rules of a launch with tables: what a steering link asks for and what the player
 * is told, which builds are too old, and when a step of the start is over. No managers or stores
 * are set up for it.
 */
import {isBuildTooOld} from './finishStart'
import {isQueryDataComplete} from './isQueryDataComplete'
import {linkFor, readSteering, steeringNotice} from './launchLink'

const STEERABLE = 'vaskpelto://steerablebuilds'

test.each([
  [
    `${STEERABLE}/?environment=qa1&configId=c1&email=me&password=secret`,
    `${STEERABLE}/?environment=qa1&configId=c1`,
    'You are using config id c1 for qa1.',
  ],
  [
    `${STEERABLE}/?configId=a%2Fb%26c`,
    `${STEERABLE}/?environment=production&configId=a%2Fb%26c`,
    'You are using config id a/b&c for production.',
  ],
  [
    `${STEERABLE}?environment=demo`,
    `${STEERABLE}/?environment=demo`,
    'You are using the demo environment.',
  ],
  [
    `${STEERABLE}/?environment=toString`,
    `${STEERABLE}/?environment=toString`,
    'The requested environment, toString, is not supported.',
  ],
])('%s', (url, kept, notice) => {
  const steering = readSteering(url)!
  expect(linkFor(steering)).toBe(kept)
  expect(steeringNotice(steering)).toBe(notice)
  // The kept link must read back to the same steering, so an id such as a/b&c has to be escaped
  // again.
  expect(readSteering(kept)).toEqual(steering)
})

// The second link merely begins with the steerable prefix; the 2 after it makes it another
// address.
test.each(['vaskpelto://play', `${STEERABLE}2?configId=c1`, '', null])(
  'the link %s steers nothing',
  url => expect(readSteering(url)).toBeUndefined(),
)

// The pair 9 and 10 shows that numbers are compared: as text, 9 would come after 10.
test.each([
  ['250', {ios: 251}, true],
  ['251', {ios: 251}, false],
  ['9', {ios: 10}, true],
  ['1', {android: 251}, false],
  ['1', undefined, false],
  ['0', {ios: 251}, false],
  ['debug', {ios: 251}, false],
  [undefined, {ios: 251}, false],
])('build %s with the minimum %j is too old: %s', (build, minimum, isOld) => {
  const config = {defaults: {minimumVersions: {platformSpecific: minimum}}}
  expect(isBuildTooOld(build, config, 'ios')).toBe(isOld)
})

test.each([
  [{isLoading: true}, false],
  [{isLoading: false, isIdle: true}, false],
  [{isLoading: false, isIdle: false}, true],
  [{isLoading: false, isIdle: true, error: 'offline'}, true],
  [{isLoading: true, error: 'offline'}, false],
])('the step %j is complete: %s', (step, isComplete) => {
  expect(isQueryDataComplete(step)).toBe(isComplete)
})
