/*
 * Drives the real configuration service through its manager, with a real query cache behind it.
 * Configuration documents come from a mocked global fetch, while calls of the networking service
 * go to a fake server, so the two kinds of request are checked apart. Each test calls start for a
 * cache and service of its own, so no configuration leaks from one test to the next. Only the
 * fetch mock is shared, and it is reset after each test.
 */
import {CacheManager} from '@services/cache/CacheManager'
import {QueryCacheService} from '@services/cache/QueryCacheService'
import {baseConfig, envConfigs} from '@services/environments'
import type {LoggingManager} from '@services/logging/LoggingManager'
import {QueryKeys} from '@services/shared/enums'
import type {RemoteConfig} from '@services/shared/RemoteConfig'
import {fakeServer, networkingOver} from '@services/testing/fakes'
import type {TokenManager} from '@services/tokens/TokenManager'
import {QueryClient} from '@tanstack/react-query'
import {ConfigManager} from './ConfigManager'
import {ConfigService} from './ConfigService'

const document = (api: string): RemoteConfig => ({
  productId: 'pelto',
  defaults: {urls: {api, configServiceUrl: 'https://config.test'}},
})

/**
 * An undefined body stands for a page that isn't JSON: the text '<html>' can't be parsed.
 */
const reply = (body: unknown, status = 200) =>
  new Response(body === undefined ? '<html>' : JSON.stringify(body), {status})

const fetchMock = jest.spyOn(globalThis, 'fetch')
afterEach(() => fetchMock.mockReset())

/**
 * The default link names production, so getCurrentConfig looks under config_production, the key
 * that a fetch for production writes.
 */
function start(link = 'vaskpelto://steerablebuilds/?environment=production') {
  const cacheManager = new CacheManager({
    cacheService: new QueryCacheService({queryClient: new QueryClient()}),
  })
  // getEnvironment reads the link from the cache, so it has to be there before getCurrentConfig is
  // asked.
  cacheManager.set({key: QueryKeys.deepLinkCurrent, value: link})
  const server = fakeServer()
  const networkingManager = networkingOver(server)
  const setAnonToken = jest.fn(async () => true)
  const logError = jest.fn()
  const configService = new ConfigService({
    cacheManager,
    networkingManager,
    loggingManager: {logError} as unknown as LoggingManager,
    tokenManager: {setAnonToken} as unknown as TokenManager,
  })
  // Must come before any fetch, as getEnvironmentConfig throws without it. Tenant and product end
  // up in the default address, /api/v3/configuration/quorin/pelto.
  configService.initLocalConfig({
    baseConfig: baseConfig(),
    envConfigs,
    tenantId: 'quorin',
    productId: 'pelto',
  })
  const configManager = new ConfigManager({configService})
  return {configManager, networkingManager, server, setAnonToken, logError}
}

test('the document is laid over the environment’s record and kept for the run', async () => {
  const {configManager, setAnonToken} = start()
  // Builds a new Response per call, since a response's body can be read only once.
  fetchMock.mockImplementation(async () => reply(document('https://api.test')))

  // 'nowhere' is no known environment, so production is used both for the record and for the cache
  // key.
  const config = await configManager.getRemoteConfig({env: 'nowhere'})
  expect(config).toEqual({
    ...envConfigs.production,
    ...baseConfig(),
    ...document('https://api.test'),
  })
  expect(configManager.getCurrentConfig()).toEqual(config)

  const token = envConfigs.production.defaultToken
  expect(setAnonToken).toHaveBeenCalledWith({token})
  expect(fetchMock).toHaveBeenCalledWith(
    `${envConfigs.production.configServiceUrl}/api/v3/configuration/quorin/pelto`,
    expect.objectContaining({
      headers: expect.objectContaining({Authorization: `Bearer ${token}`}),
    }),
  )
})

test('an id from a link can’t lead to another address', async () => {
  const {configManager} = start()
  fetchMock.mockImplementation(async () => reply(document('https://api.test')))
  // Slashes, question mark and hash are escaped, which keeps the id a single path segment.
  await configManager.getRemoteConfig({configId: '../../users?x=#'})
  expect(fetchMock.mock.calls[0]?.[0]).toBe(
    `${envConfigs.production.configServiceUrl}/api/v3/configuration/..%2F..%2Fusers%3Fx%3D%23`,
  )
  // Escaping leaves dots as they are, so '..' would still climb a level; the call rejects before a
  // second request goes out.
  await expect(
    configManager.getRemoteConfig({configId: '..'}),
  ).rejects.toThrow()
  expect(fetchMock).toHaveBeenCalledTimes(1)
})

test.each([
  ['a refusal', reply({message: 'No'}, 401)],
  ['a page instead of JSON', reply(undefined)],
  ['a document without addresses', reply({defaults: {}})],
])('%s leaves the good configuration in force', async (_, bad) => {
  const {configManager} = start()
  fetchMock.mockResolvedValueOnce(reply(document('https://api.test')))
  const good = await configManager.getRemoteConfig({})
  // Each of these replies makes the fetch reject before the cache is written, so the earlier entry
  // stays.
  fetchMock.mockResolvedValueOnce(bad)
  await expect(configManager.getRemoteConfig({})).rejects.toThrow()
  expect(configManager.getCurrentConfig()).toEqual(good)
})

test('of two fetches at once the later one holds, whichever ends first', async () => {
  const {configManager} = start()
  let answerFirst = (_: Response) => {}
  fetchMock
    .mockReturnValueOnce(
      new Promise(resolve => {
        // The promise's callback runs at once, so answerFirst is the real resolver before the
        // first fetch starts.
        answerFirst = resolve
      }),
    )
    .mockResolvedValueOnce(reply(document('https://steered.test')))

  const first = configManager.getRemoteConfig({})
  const second = await configManager.getRemoteConfig({configId: 'steered'})
  // By now the latest wanted key is that of 'steered', so the first call drops its own document
  // and resolves to the second's promise.
  answerFirst(reply(document('https://usual.test')))
  await expect(first).resolves.toEqual(second)
  expect(configManager.getCurrentConfig()?.defaults?.urls?.api).toBe(
    'https://steered.test',
  )
})

test('the API’s address is applied, and its absence logged without secrets', () => {
  const {configManager, networkingManager, logError} = start()
  configManager.applyConfig({config: document('https://live.test')})
  expect(networkingManager.baseURL).toBe('https://live.test')

  // The environment's record brings no API address, which makes applyConfig throw; the token is a
  // word that's easy to search for in the log.
  const config = {...envConfigs.production, defaultToken: 'secret'}
  expect(() => configManager.applyConfig({config})).toThrow(
    'applyConfig: Could not retrieve api url from remote config.',
  )
  expect(networkingManager.baseURL).toBe('https://live.test')
  expect(JSON.stringify(logError.mock.calls)).not.toContain('secret')
})

test.each([
  [
    {identifiers: ['a', 'b', 'a'], sortByIdentifiers: false, statuses: []},
    {sortByIdentifiers: false, identifiers: 'a,b'},
  ],
  [{sortByIdentifiers: true}, {}],
  [{statuses: ['active']}, {statuses: 'active'}],
])('components for %j', async (wanted, params) => {
  const {configManager, server} = start()
  fetchMock.mockImplementation(async () => reply(document('https://api.test')))
  // Sets baseURL, which getComponents puts before its path.
  await configManager.getRemoteConfig({})
  await configManager.getComponents(wanted)
  expect(server.requests[0]).toMatchObject({
    url: 'https://config.test/api/v1/components',
    params,
  })
})

test('without a link that names an environment there is no current configuration', async () => {
  const {configManager} = start('vaskpelto://steerablebuilds')
  fetchMock.mockImplementation(async () => reply(document('https://api.test')))
  // Stored under config_production, while the lookup without an environment goes to config_null
  // and finds nothing.
  await configManager.getRemoteConfig({})
  expect(configManager.getEnvironment()).toEqual({environment: null})
  expect(configManager.getCurrentConfig()).toBeNull()
})
