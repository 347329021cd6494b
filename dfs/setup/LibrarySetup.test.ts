/*
 * Covers the once-only set-up and the choice of environment. `LibrarySetup` keeps its instance in
 * a static field, and the imported class must already be set up when `options` is built, so the
 * first test works on a fresh copy of the module.
 */
import {environments, getConfig, isValidEnv} from './environments'
import {LibrarySetup as TestSetup} from './LibrarySetup'

const options = {
  envConfig: getConfig(),
  localLanguages: {en: async () => ({})},
  onRemoteConfig: jest.fn(),
  showNagAlert: jest.fn(),
  showPopup: jest.fn(),
  openModalV2: jest.fn(),
  navigation: TestSetup.getInstance().navigation(),
  pushNavigationRef: {handleDeepLink: jest.fn()},
}

/** The class as it is before the app's launch. */
function freshSetup(): typeof TestSetup {
  let fresh = TestSetup
  // An isolated module registry yields a class whose `instance` is still undefined; the callback
  // runs synchronously, so `fresh` is set before the return.
  jest.isolateModules(() => {
    fresh = (require('./LibrarySetup') as typeof import('./LibrarySetup'))
      .LibrarySetup
  })
  return fresh
}

test('the set-up is made once, from complete options only', () => {
  const LibrarySetup = freshSetup()
  expect(() => LibrarySetup.getInstance()).toThrow(
    'LibrarySetup has not been initialized. Call .init(...) first.',
  )
  const incomplete = {...options, pushNavigationRef: undefined as never}
  expect(() => LibrarySetup.init(incomplete)).toThrow(
    'pushNavigationRef is required in the dfs-library setup',
  )
  // With two options missing, the first in the order of `REQUIRED` is named.
  expect(() =>
    LibrarySetup.init({...incomplete, envConfig: undefined as never}),
  ).toThrow('EnvironmentConfig is required in the dfs-library setup')

  const made = LibrarySetup.init(options)
  // Incomplete options don't throw here, because the existing instance is returned before anything
  // is checked.
  expect(LibrarySetup.init(incomplete)).toBe(made)
  expect(LibrarySetup.getInstance()).toBe(made)
  expect(made.skipVersionRequired()).toBe(false)
  expect(() =>
    made.onSubmitEntrySuccess({currentBalance: 0, entryFee: 100}),
  ).not.toThrow()
})

test('the library runs against production, whose texts are fetched', () => {
  expect(getConfig()).toMatchObject({
    environment: 'production',
    product: 'pelto',
    category: 'category1',
    enableRestrictions: true,
  })
  expect(getConfig().useLocalI18n).toBeUndefined()
  for (const [name, record] of Object.entries(environments)) {
    expect(record).toMatchObject({environment: name, tenant: 'quorin'})
  }
})

// 'toString' is inherited by every plain object, so only own keys may count.
test.each([
  [undefined, false],
  ['devDeployed', true],
  ['dev', false],
  ['toString', false],
])('an environment named %s', (name, isKnown) => {
  expect(isValidEnv(name, environments)).toBe(isKnown)
})
