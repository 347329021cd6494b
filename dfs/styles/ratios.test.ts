/*
 * Evaluates the media queries of the bands and of short devices against made-up screens.
 */
import {matchesMedia} from '@platform/mediaQuery'
import {DeviceHeights, Ratios} from './ratios'

/**
 * These two split a wider band, so 1.9 matches both that one and a finer one. They are left out of
 * the comparison.
 */
const finerBands = [
  'NINETEEN_BY_NINE_TO_THIRTY_FIVE_BY_EIGHTEEN',
  'THIRTY_FIVE_BY_EIGHTEEN_TO_SIXTEEN_BY_NINE',
]

test.each([
  [2.3, []],
  [2.22, ['FORTY_BY_NINE_BY_EIGHTEEN']],
  [2.16, ['THIRTY_NINE_BY_EIGHTEEN']],
  [1.9, ['NINETEEN_BY_NINE_TO_SIXTEEN_BY_NINE']],
  [16 / 9, ['SIXTEEN_BY_NINE']],
  [1.6, ['FIFTEEN_BY_NINE_TO_TWELVE_BY_EIGHT']],
  [1.4, ['TWELVE_BY_EIGHT_AND_BELOW']],
  [1.3, []],
])('a screen %s times as high as wide', (proportion, bands) => {
  const screen = {width: 360, height: 360 * proportion}
  // A band returns a record whose single key is its query, so empty overrides are enough to get at
  // it.
  const matching = Object.entries(Ratios).flatMap(([name, addBand]) =>
    matchesMedia(Object.keys(addBand({}))[0]!, screen) ? [name] : [],
  )
  expect(matching.filter(name => !finerBands.includes(name))).toEqual(bands)
})

test.each([
  [640, true],
  [641, false],
])('a device %s high is short: %s', (height, isShort) => {
  const query = Object.keys(DeviceHeights.SHORT_DEVICES({}))[0]!
  expect(matchesMedia(query, {width: 360, height})).toBe(isShort)
})
