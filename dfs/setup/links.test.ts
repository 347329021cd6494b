/*
 * Checks how launch links are recognised, how queries are split without decoding, and when an
 * image gets no address.
 */
import {
  constructImageAssetURL,
  getURLorigin,
  getURLSearchParams,
  isSteerableBuild,
} from './links'

const prefix = 'vaskpelto://steerablebuilds'
/**
 * The capitals are deliberate: protocol, `//` and host are joined and compared with the prefix
 * regardless of case.
 */
const launch = {protocol: 'vaskpelto:', hostname: 'SteerableBuilds'}

test('a steering link is known in internal builds and in no store build', () => {
  expect(isSteerableBuild(launch, prefix)).toBe(true)
  expect(isSteerableBuild({...launch, hostname: 'lobby'}, prefix)).toBe(false)
  jest.isolateModules(() => {
    // `doMock` isn't hoisted, so it has to run before the `require` that loads `links` with these
    // settings.
    jest.doMock('@platform/settings', () => ({settings: {isStoreBuild: true}}))
    const inStore = require('./links') as typeof import('./links')
    expect(inStore.isSteerableBuild(launch, prefix)).toBe(false)
  })
})

test('the query of a link is read as it is written', () => {
  const link = 'https://vask.example/a?a=1&b=two%20words&a=3&c?d=4'
  // Only the part up to the second question mark is read, which leaves `c` without a value and
  // drops `d`.
  expect(getURLSearchParams(link)).toEqual({
    a: '3',
    b: 'two%20words',
    c: undefined,
  })
  expect(getURLSearchParams('https://vask.example/a')).toEqual({})
  expect(getURLorigin(link)).toBe('https://vask.example/a')
})

test.each([
  ['joined as they are', {path: '/a.png'}, 'https://media.example//a.png'],
  ['hidden', {path: '/a.png', status: 'hidden'}, null],
  ['without a path', {}, null],
  ['missing', undefined, null],
])('an image %s', (_, image, address) => {
  const contentTypeUrl = 'https://media.example/'
  expect(constructImageAssetURL({contentTypeUrl, image})).toBe(address)
})
