/*
 * Checks which minimum applies to a build and how the two are compared.
 */
import {isBuildTooOld} from './minimumVersions'

// As texts, '120' would come after '1000'; as numbers it is too old. 'debug' becomes NaN, which is
// below nothing.
test.each([
  ['a text is compared as a number', '120', {app: 1000}, true],
  ['the minimum itself', 1000, {app: '1000'}, false],
  ['no minimum', '1', {}, false],
  ['a build below 1', '0', {}, true],
  [
    'a minimum of 0 for this system',
    '5',
    {app: 9, platformSpecific: {android: 0}},
    false,
  ],
  [
    'a minimum for the other system',
    '5',
    {app: 9, platformSpecific: {ios: 0}},
    true,
  ],
  ['a build that is no number', 'debug', {app: 9}, false],
])('%s', (_, build, minimum, isTooOld) => {
  expect(isBuildTooOld(build, 'android', minimum)).toBe(isTooOld)
})
