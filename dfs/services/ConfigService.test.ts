/*
 * Tests how ConfigService fetches, keeps and reads the remote configuration, against a local wire
 * server that records each request. Each test starts with a new service, a cleared server and a
 * network that reports a connection; single tests then replace the answer or the network state.
 */
import {WireServer} from '@dfs/networking/testing/WireServer'
import {network} from '@platform/network'
import {ConfigService} from './ConfigService'

const server = new WireServer()
const document = {
  tenantId: 'quorin',
  productId: 'pelto',
  defaults: {
    urls: {api: 'https://api.example'},
    settings: {polling: {entries: [1]}},
  },
}
const ids = {tenantId: 'quorin', productId: 'pelto'}

let service: ConfigService
/**
 * Uses the tenant and product ids unless a test passes other options.
 */
const fetchConfig = (options: object = ids) =>
  service.getRemoteConfig(server.url, 'anon', options)

beforeAll(() => server.open())
afterAll(() => server.close())
beforeEach(() => {
  server.reset()
  server.answer = () => ({body: document})
  service = new ConfigService()
  jest.spyOn(network, 'fetch').mockResolvedValue({isConnected: true})
})

test('a fetched configuration answers by key path', async () => {
  const entries = 'defaults.settings.polling.entries'
  // Before the first fetch, values come from the given default and an address is an empty string.
  // Afterwards an address the configuration lacks is undefined instead.
  expect(service.getValue(entries, [500, 1250])).toEqual([500, 1250])
  expect(service.getUrl('api')).toBe('')

  await fetchConfig()

  expect(server.seen[0]).toMatchObject({
    method: 'GET',
    url: '/api/v3/configuration/quorin/pelto',
    headers: {authorization: 'Bearer anon', 'cache-control': 'no-cache'},
  })
  expect(service.getValue(entries, [500, 1250])).toEqual([1])
  expect(service.getUrl('api')).toBe('https://api.example')
  expect(service.getUrl('payment')).toBeUndefined()
  const isList = Array.isArray
  const read = (key: string) =>
    service.getAndValidateValue({key, defaultValue: 7, validator: isList})
  // The list passes the validator and is returned; the key that the document lacks gives the
  // default of 7.
  expect([read(entries), read('defaults.wheels.duration')]).toEqual([[1], 7])
})

test('a value of null counts as missing', async () => {
  const defaults = {...document.defaults, groupId: null}
  server.answer = () => ({body: {...document, defaults}})
  await fetchConfig()
  expect(service.getValue('defaults.groupId', 'fallback')).toBe('fallback')
})

// The first row has a well-formed document under status 500, so the status alone must rule it out.
// The second has the opposite: a good status, but a body that is no configuration.
test.each([
  ['an error', {status: 500, body: {...document, code: 'core.14'}}],
  ['something else', {body: {code: 'core.7', message: 'Not found'}}],
  ['a page', {body: '<html>'}],
  ['nothing', {isLost: true}],
])('%s leaves the configuration in force', async (_, answer) => {
  // Puts a good configuration in force first, so there is something the failed fetch could wrongly
  // replace.
  await fetchConfig()
  server.answer = () => answer
  await expect(fetchConfig()).resolves.toBeNull()
  expect(service.getCurrentConfig()).toEqual(document)
})

test('what is asked for twice at once is fetched once, and anew later', async () => {
  // Both calls start before either is awaited, which is what lets them share one request.
  const [first, second] = await Promise.all([fetchConfig(), fetchConfig()])
  expect(first).toEqual(document)
  expect(second).toEqual(document)
  expect(server.seen).toHaveLength(1)
  await fetchConfig()
  expect(server.seen).toHaveLength(2)
})

test('a configuration id wins, and stays inside its part of the path', async () => {
  await fetchConfig({...ids, configId: '../a'})
  // The slash is encoded, so the id remains one segment. Unencoded, the path would resolve to
  // /api/v3/a.
  expect(server.seen[0]?.url).toBe('/api/v3/configuration/..%2Fa')
})

// An unknown connection counts as none. The id of two dots has no slash to encode and would still
// climb a level, so it is refused outright.
test.each([
  ['offline', ids, false, 'No Connection'],
  ['in an unknown state', ids, null, 'No Connection'],
  ['without an address', {}, true, 'Unable to build proper config URL'],
  ['with no id', {configId: '..'}, true, 'Unable to build proper config URL'],
])('asks nothing %s', async (_, options, isConnected, message) => {
  jest.spyOn(network, 'fetch').mockResolvedValue({isConnected})
  // These cases reject, unlike a bad answer from the server, which resolves to null.
  await expect(fetchConfig(options)).rejects.toThrow(
    `ConfigService.getRemoteConfig: ${message}`,
  )
  expect(server.seen).toHaveLength(0)
})
