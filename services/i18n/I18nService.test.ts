/*
 * Runs the i18n manager and service against the real text engine, with the HTTP client,
 * configuration and storage faked. Covered are the order in which built-in and fetched texts win,
 * the fallback to the last known version, and the choice of texts for error popups. The engine is
 * shared between the tests, so each one loads its own starting texts under 'golf'.
 */
import {createHttpClient} from '@platform/http/client'
import {texts} from '@platform/texts'
import {I18nManager} from './I18nManager'
import {I18nService} from './I18nService'

const local = {
  en: {
    greeting: 'built in',
    slides: {0: {title: ''}, 1: {title: 'Second'}},
    errorMessaging: {
      usr: {51: {title: 'Closed'}, 61: {title: '', content: 'Full'}},
      9: {okLabel: 'FINE', content: 'unseen'},
      default: {title: 'Wrong', content: 'Try again', okLabel: 'OK'},
    },
  },
}

/**
 * Names no text version, so the service asks for version 1.
 */
const withoutVersion = {defaults: {urls: {localization: 'https://host.test'}}}

/**
 * files maps a URL to its answer, and any other URL fails. known is the version that storage
 * claims to remember.
 */
function setUp({
  config = withoutVersion as object | null,
  files = {} as Record<string, unknown>,
  known = null as string | null,
} = {}) {
  const api = createHttpClient()
  const get = jest.spyOn(api, 'get').mockImplementation(async url => {
    if (!(url in files)) throw new Error('Not found')
    return {data: files[url]}
  })
  const setItem = jest.fn()
  const i18nService = new I18nService({
    api,
    configManager: {getCurrentConfig: () => config},
    storageManager: {getItem: async () => known, setItem},
    loggingManager: {logWarning: jest.fn()},
    i18nEngine: texts,
  })
  return {get, setItem, i18nService, manager: new I18nManager({i18nService})}
}

afterEach(() => jest.restoreAllMocks())

// The file holds only the greeting, so the slide title must still come from the built-in texts.
// The version is stored as the string '1'.
test('a fetched file wins, and the built-in texts fill its gaps', async () => {
  texts.load('golf', local.en)
  const file = 'https://host.test/v1/translations.json'
  const {manager, setItem} = setUp({files: {[file]: {greeting: 'fetched'}}})
  // Texts are loaded already, so without skipInitialization the call would return at once.
  await manager.initI18n({local, skipInitialization: true})

  expect(texts.golf.t('greeting')).toBe('fetched')
  expect(texts.golf.t('slides.1.title')).toBe('Second')
  expect(setItem).toHaveBeenCalledWith(expect.objectContaining({value: '1'}))
})

// The number is how many requests are expected. In the last case the one request fails and storage
// knows no version, so initI18n still resolves.
test.each([
  ['before there is a configuration', null, 0],
  ['when the configuration wants none', {useLocalI18n: true}, 0],
  ['after a failure', withoutVersion, 1],
])('the built-in texts hold %s', async (_, config, requests) => {
  const {get, manager, setItem} = setUp({config})
  texts.load('golf', {})
  await manager.initI18n({local, skipInitialization: true})
  expect(texts.golf.t('greeting')).toBe('built in')
  expect(get).toHaveBeenCalledTimes(requests)
  expect(setItem).not.toHaveBeenCalled()
})

test('the built-in texts hold even when the last known file fails too', async () => {
  const {get, manager} = setUp({known: '7'})
  texts.load('golf', {})
  const loadPathOverride = ({url = '', version = 0 as string | number}) =>
    `${url}/${version}/en/own.json`
  await expect(
    manager.initI18n({local, loadPathOverride, skipInitialization: true}),
  ).rejects.toThrow('Not found')
  // The configured version is tried first, then the remembered one, and there is no third attempt.
  expect(get.mock.calls.map(([url]) => url)).toEqual([
    'https://host.test/1/en/own.json',
    'https://host.test/7/en/own.json',
  ])
  expect(texts.golf.t('greeting')).toBe('built in')
})

test('the built-in texts are there before the file is', () => {
  const {get, manager} = setUp()
  // A request that never settles shows that the built-in texts are loaded before the first wait;
  // awaiting initI18n here would hang.
  get.mockReturnValue(new Promise(() => {}))
  texts.load('golf', {})
  void manager.initI18n({local, skipInitialization: true})
  expect(texts.golf.t('greeting')).toBe('built in')
})

// Error 9 has a label and content but no title, so title and body come from the general texts and
// 'unseen' stays out. usr.51 has a title but no content, so its body is null.
test.each([
  ['usr.61', '', 'Full', 'OK'],
  ['usr.51', 'Closed', null, 'OK'],
  ['9', 'Wrong', 'Try again', 'FINE'],
  ['usr.0', 'Wrong', 'Try again', 'OK'],
  [undefined, 'Wrong', 'Try again', 'OK'],
])('the popup for error %s', (errorCode, title, body, okButtonLabel) => {
  texts.load('golf', local.en)
  expect(setUp().manager.getErrorMessage({errorCode})).toEqual({
    title,
    body,
    okButtonLabel,
  })
})

test('a whole group is read at once', () => {
  texts.load('golf', local.en)
  expect(setUp().manager.t('slides', {returnObjects: true})).toEqual(
    local.en.slides,
  )
})
