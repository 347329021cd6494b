/*
 * Checks what a launch link may steer, what is kept of it, and that its credentials are handed out
 * once. The links are built by hand as parsed objects.
 */
import {settings} from '@platform/settings'
import {keptLink, steeredStart, takeCredentials} from './launchLink'

const PREFIX = 'vaskpelto://steerablebuilds'
/**
 * The capitals differ from the prefix on purpose: the host must match whatever its case.
 */
const steerable = {protocol: 'vaskpelto:', hostname: 'SteerableBuilds'}
const credentials = {email: 'qa@pelto', password: 'secret'}

afterEach(() => jest.restoreAllMocks())

test.each([
  ['a configuration only', {configId: 'c1'}, {configId: 'c1'}],
  ['a numeric configuration', {configId: 42}, {configId: '42'}],
  ['an e-mail without a password', {email: 'qa@pelto'}, {}],
  ['an account', credentials, {credentials}],
  ['an empty configuration', {configId: '', ...credentials}, {credentials}],
])('a steerable link with %s', (_, query, steered) => {
  // toEqual passes over undefined properties, so an empty configId, which becomes undefined,
  // equals none at all.
  expect(steeredStart({...steerable, query}, PREFIX)).toEqual(steered)
})

test('other links and store builds are steered by nobody', () => {
  const query = {configId: 'c1', ...credentials}
  const link = {...steerable, query}
  expect(steeredStart({...link, hostname: 'play'}, PREFIX)).toEqual({})
  expect(steeredStart({...link, protocol: 'https:'}, PREFIX)).toEqual({})
  expect(steeredStart(null, PREFIX)).toEqual({})

  // The same link steered the start in the tests above. Only the kind of build differs here, and
  // afterEach puts it back.
  jest.replaceProperty(
    settings as {isStoreBuild: boolean},
    'isStoreBuild',
    true,
  )
  expect(steeredStart(link, PREFIX)).toEqual({})
})

test('the kept link steers the configuration and signs nobody in', () => {
  const query = {configId: 'c1', environment: 'qa1', ...credentials}
  const kept = keptLink({...steerable, query})
  expect(kept).not.toMatch(/secret|qa@pelto/)
  // The environment is kept in the text, but steeredStart doesn't hand it on.
  expect(steeredStart(JSON.parse(kept), PREFIX)).toEqual({configId: 'c1'})
})

test('the credentials of a launch count once', () => {
  // A call without credentials must not use up the one turn. That turn is held by the module, so
  // no earlier test here may take it.
  expect(takeCredentials({})).toBeUndefined()
  expect(takeCredentials({credentials})).toEqual(credentials)
  expect(takeCredentials({credentials})).toBeUndefined()
})
