/*
 * Runs the networking code against a real HTTP server on localhost, which replies from a queue of
 * prepared answers and notes the path and authorization of whatever it gets. Before each test the
 * queue, the log and the set of failing paths are emptied and a player is signed in with a token
 * good for ten minutes. A test then fills `answers`, in the order in which the requests will
 * arrive, and looks at the result and at `received`.
 */
import {createServer, type Server} from 'node:http'
import type {AddressInfo} from 'node:net'
import {device} from '@platform/device'
import '@platform/http/testing/realFetch'
import {session} from '@platform/session'
import {setAccessToken, setAnonToken} from '../store/slices/auth'
import {setConfig} from '../store/slices/config'
import {store} from '../store/store'
import {applyAppHeader, client} from './client'
import {graphQL} from './graphQL'
import {request} from './request'
import {getAccessToken} from './tokens'

type Answer = [status: number, body?: unknown, headers?: Record<string, string>]

let answers: Answer[] = []
let received: string[] = []
/** Addresses whose server is down. */
const down = new Set<string>()
let server: Server
let url = ''

beforeAll(async () => {
  server = createServer((asked, reply) => {
    received.push(`${asked.url} ${asked.headers.authorization}`)
    const isDown = down.has(asked.url ?? '')
    // An empty queue gives a 500, so a request that a test didn't foresee fails instead of
    // hanging. A path that is down gives a 500 too, but takes no answer from the queue.
    const [status, body, headers] = (!isDown && answers.shift()) || [500]
    reply.writeHead(status, {'content-type': 'application/json', ...headers})
    reply.end(body === undefined ? undefined : JSON.stringify(body))
  })
  // Port 0 lets the system choose a free one, so the address can be read only once the server
  // listens.
  await new Promise<void>(ready => server.listen(0, 'localhost', ready))
  url = `http://localhost:${(server.address() as AddressInfo).port}`
  // `sendRenewal` finds its address in the store's config, so renewals reach this same server.
  const section = {urls: {api: url}}
  store.dispatch(
    setConfig({config: {defaults: {progressiveElimination: section}}}),
  )
})
afterAll(() => {
  // This takes no new connections but waits for open ones, which the next call ends.
  server.close()
  server.closeAllConnections()
})

/** Signed by nobody: the app only reads when it ends. */
const tokenFor = (seconds: number) => {
  // `exp` counts in seconds, `Date.now()` in milliseconds.
  const claims = {exp: Date.now() / 1000 + seconds}
  return `x.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.x`
}

beforeEach(() => {
  answers = []
  received = []
  down.clear()
  store.dispatch(setAnonToken({anonToken: 'anonymous'}))
  signIn(tokenFor(600))
})

/** The host's session is the game's. */
function signIn(accessToken: string): void {
  session.begin({userId: 'ann', accessToken, refreshToken: 'refresh'})
  store.dispatch(setAccessToken({accessToken}))
}
const renewal = (accessToken: string): Answer => [
  200,
  {accessToken, refreshToken: 'next'},
]

const ask = () => request({method: 'GET', methodData: {url}})
/**
 * It is `errorCodeId` that marks the token as expired; the `code` beside it plays no part in that.
 */
const expired: Answer = [401, {code: 'core.1', errorCodeId: 'core.11'}]

test.each<[string, Answer, unknown]>([
  ['a body', [200, {a: 1}], {a: 1}],
  ['nothing', [204], null],
  [
    'a page of a list',
    [
      200,
      {a: 1},
      {'pagination-hasmoreresults': 'true', 'pagination-page': '2'},
    ],
    {a: 1, metadata: {hasMoreResults: true, page: '2'}},
  ],
  [
    'data beside errors',
    [200, {data: {a: 1}, errors: [{}], more: 1}],
    {data: {a: 1}, errors: [{}]},
  ],
])('a request gives %s', async (_, answer, result) => {
  answers = [answer]
  expect(await ask()).toEqual(result)
})

test.each<[string, Answer]>([
  ['Something went wrong', [202, {a: 1}]],
  ['Invalid token', [400, {code: 'core.8'}]],
  ['Not authorized', [401, {code: 'core.4'}]],
  ['Server error', [500]],
])('a failure reads "%s"', async (message, answer) => {
  answers = [answer]
  await expect(ask()).rejects.toThrow(message)
  // A single request: none of these failures starts a renewal or a repeat, not even the 401, as
  // its code isn't the one for an expired token.
  expect(received).toHaveLength(1)
})

test('an expired token is renewed and the request repeated, but only once', async () => {
  // One answer each for the refused request, the renewal and the repeat.
  answers = [expired, renewal('new'), [200, {a: 1}]]
  expect(await ask()).toEqual({a: 1})
  expect(received.slice(1)).toEqual([
    '/api/v1/sessions Bearer anonymous',
    '/ Bearer new',
  ])
  // A server may take a refresh token only once.
  expect(session.now()?.refreshToken).toBe('next')

  answers = [expired, renewal('newer'), expired]
  await expect(ask()).rejects.toThrow('Not authorized')
  expect(answers).toEqual([])

  // Without a new token a repeat would only hide why the first one failed.
  answers = [expired, [401, {code: 'auth.3'}]]
  await expect(ask()).rejects.toThrow('Not authorized')
  // Three for the request that was renewed, three for the one refused twice, two for the one whose
  // renewal failed.
  expect(received).toHaveLength(8)
})

// `undefined` means that the token stays as it was: with 59 seconds left it is renewed, with 61 it
// isn't.
test.each([
  [59, 'new'],
  [61, undefined],
])('a token that ends in %s seconds', async (seconds, renewed) => {
  const accessToken = tokenFor(seconds)
  signIn(accessToken)
  answers = [renewal('new')]
  expect(await getAccessToken()).toBe(renewed ?? accessToken)
})

test('who can’t get a new token asks with the old one while it counts', async () => {
  const accessToken = tokenFor(30)
  signIn(accessToken)
  down.add('/api/v1/sessions')
  // The failing renewal takes nothing from the queue, so this answer is left for the request
  // itself.
  answers = [[200, {a: 1}]]
  expect(await ask()).toEqual({a: 1})
  expect(received).toContain(`/ Bearer ${accessToken}`)
})

test('no question leaves without its name', async () => {
  const query = 'query a {b}'
  await expect(graphQL({url, data: {query}})).rejects.toThrow(
    'graphQL: An operationName is required.',
  )
  expect(received).toEqual([])
})

test('a phone that hides its id still says which app is asking', async () => {
  jest.spyOn(device, 'uniqueId').mockRejectedValue(new Error('locked'))
  await applyAppHeader({productId: 'game'})
  expect(client.defaults.headers.common).toMatchObject({
    'x-app-name': device.appName,
    'x-product-id': 'game',
  })
})
