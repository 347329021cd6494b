/*
 * Drives the networking service over real HTTP against a local server whose answers each test
 * sets, then checks three things: what the caller gets, which requests the server saw, and which
 * tokens the store holds. Much of it concerns the token refresh: requests refused with an expired
 * token share one refresh and are repeated, unless the session changed meanwhile. The rest covers
 * how answers, errors and addresses are read. Server, store and session are shared, so the setup
 * before each test must put them back.
 */
import {NetworkingError} from '@dfs/errors/NetworkingError'
import {PlayerLeftError} from '@dfs/errors/PlayerLeftError'
import {setAnonToken, store} from '@dfs/store'
import {LONGEST_WAIT} from '@platform/http/client'
import {wasRefused} from '@platform/http/refusals'
import {trustAddressesOf} from '@platform/http/tokenHosts'
import {session} from '@platform/session'
import {NetworkingService, networkingService} from '.'
import {
  type SeenRequest,
  type WireAnswer,
  WireServer,
} from './testing/WireServer'

const server = new WireServer()
const SESSIONS = '/api/v1/sessions'
const tokens = () => store.getState().authentication
const player = {
  userId: 'ann',
  accessToken: 'old',
  refreshToken: 'refresh-1',
}

beforeAll(() => server.open())
afterAll(() => server.close())
// The reset empties the list of seen requests, which the counts below rely on. Beginning the
// session again restores the token 'old', the one that expire() refuses.
beforeEach(() => {
  server.reset()
  networkingService.setBaseURL({url: server.url})
  store.dispatch(setAnonToken({anonToken: 'anon'}))
  session.begin(player)
})

const refused = {status: 401, body: {code: 'core.1', message: 'Expired'}}
const freshSession = {accessToken: 'new', refreshToken: 'refresh-2'}
/**
 * Goes by the path alone, so a sign-in sent to the same path would count as a refresh too.
 */
const isRefresh = ({url}: SeenRequest) => url === SESSIONS
/**
 * Compares the whole address, query string included: '/a?page=2' is not found under '/a'.
 */
const sent = (path: string) => server.seen.filter(({url}) => url === path)

/** Refuses the old token; holds the refresh back until the test lets it go. */
function expire(answerTo: (request: SeenRequest) => WireAnswer = () => ({})) {
  // The promise runs its callback at once, so the real resolver has replaced this placeholder
  // before expire() returns it.
  let release = (_answer: WireAnswer) => {}
  const refresh = new Promise<WireAnswer>(resolve => {
    release = resolve
  })
  let noteStart = () => {}
  const started = new Promise<void>(resolve => {
    noteStart = resolve
  })
  // The refresh must be recognised first: it carries the anonymous token, not the old one, and
  // would otherwise get the ordinary answer. Repeats that come with a new or anonymous token go to
  // answerTo.
  server.answer = request => {
    if (isRefresh(request)) {
      noteStart()
      return refresh
    }
    return request.headers.authorization === 'Bearer old'
      ? refused
      : answerTo(request)
  }
  return {started, release}
}

test('a request waits until the address of the API is known, and goes only there', async () => {
  const early = new NetworkingService({productId: 'pelto'})
  const answer = early.get({url: '/a'})
  setTimeout(() => early.setBaseURL({url: server.url}), 50)
  await answer
  expect(sent('/a')).toHaveLength(1)

  jest.useFakeTimers()
  const lost = new NetworkingService({productId: 'pelto'}).get({url: '/b'})
  // Attached before the clock moves, so that the rejection finds a handler when it comes. The fake
  // clock starts after the first half, which needs real time for its connection.
  const refusal = expect(lost).rejects.toThrow('not set yet')
  await jest.advanceTimersByTimeAsync(LONGEST_WAIT)
  await refusal
  jest.useRealTimers()
})

test('requests that meet an expired token share one refresh', async () => {
  const {release} = expire(({url, body}) => ({body: {url, body}}))
  // Released before anything is sent: the refresh is answered as soon as it is asked for, and the
  // three requests must still share it.
  release({body: freshSession})

  const answers = await Promise.all([
    networkingService.get({url: '/a'}),
    networkingService.get({url: '/b'}),
    networkingService.post({url: '/entries', data: {fee: '500'}}),
  ])

  expect(answers).toEqual([
    {url: '/a', body: ''},
    {url: '/b', body: ''},
    {url: '/entries', body: {fee: '500'}},
  ])
  const refreshes = server.seen.filter(isRefresh)
  expect(refreshes).toHaveLength(1)
  // The refresh goes out under the anonymous token; the expired one travels in the body, beside
  // the refresh token.
  expect(refreshes[0]?.headers.authorization).toBe('Bearer anon')
  expect(refreshes[0]?.body).toEqual({
    authentication: {
      type: 'refresh',
      credentials: {refreshToken: 'refresh-1', accessToken: 'old'},
    },
    eventInfo: {},
  })
  expect(tokens()).toMatchObject(freshSession)
  // Must be empty again, or the next expiry would wait on a refresh that is long over.
  expect(networkingService.refreshingPromise).toBeNull()
})

const query = {query: 'query Balance { balance }', operationName: 'Balance'}

// A 500 doesn't tell whether the server did the work before it failed. Reads and queries can be
// repeated without harm; a charge or a withdrawal might happen twice, so it is sent once and its
// caller gets the error.
test.each([
  ['a read', 2, () => networkingService.get({url: '/x'})],
  ['a query', 2, () => networkingService.graphQL({url: '/x', data: query})],
  ['a charge', 1, () => networkingService.post({url: '/x', data: {}})],
  ['a withdrawal', 1, () => networkingService.delete({url: '/x'})],
])(
  '%s that fails during a refresh is sent %i time(s)',
  async (_, times, send) => {
    // The request to '/expired' is there just to get a refresh under way before '/x' is sent.
    const {started, release} = expire()
    const expired = networkingService.get({url: '/expired'})
    await started

    // Takes hold of the answer set by expire() before replacing it, so that other paths still get
    // it.
    const {answer} = server
    server.answer = request => {
      if (request.url !== '/x') return answer(request)
      // The delay lets the 500 reach the client while the refresh is still out. When a repeat
      // comes here, releasing again changes nothing, as a promise settles once.
      setTimeout(() => release({body: freshSession}), 20)
      const body = {code: 'core.14', message: 'Down'}
      return sent('/x').length === 1
        ? {status: 500, body}
        : {body: {data: 'fine'}}
    }
    const result = await send().catch(error => error)

    expect(sent('/x')).toHaveLength(times)
    if (times === 1) expect(result).toMatchObject({errorCode: 'core.14'})
    else expect(result).not.toBeInstanceOf(Error)
    await expired
  },
)

// '/late' leaves with the old token, but its refusal arrives when the new one is already held. It
// should then be repeated with that token, not cause a second refresh.
test('a refusal that comes after the refresh asks for no other', async () => {
  const {started, release} = expire()
  const {answer} = server
  let refuseLate = () => {}
  server.answer = request => {
    // Holds back the first try alone; the repeat makes the count 2 and gets the usual answer.
    const isLate = request.url === '/late' && sent('/late').length === 1
    if (!isLate) return answer(request)
    return new Promise(resolve => {
      refuseLate = () => resolve(refused)
    })
  }
  const late = networkingService.post({url: '/late', data: {}})
  const early = networkingService.get({url: '/early'})
  await started
  release({body: freshSession})
  await early
  refuseLate()
  await late
  expect(sent(SESSIONS)).toHaveLength(1)
})

// One refresh and one repeat are the limit. Without it, a server that refuses every token would
// keep the client asking forever.
test('a request that is refused again goes to its caller', async () => {
  server.answer = request =>
    isRefresh(request) ? {body: freshSession} : refused

  await expect(networkingService.get({url: '/x'})).rejects.toMatchObject({
    name: 'Server Error',
    errorCode: 'core.1',
    statusCode: 401,
  })
  expect(sent('/x')).toHaveLength(2)
  expect(sent(SESSIONS)).toHaveLength(1)
})

// A 401 by itself starts no refresh: this one comes from the sessions path with a code of its own,
// and the player keeps the token.
test('a wrong password is told, not refreshed', async () => {
  server.answer = () => ({status: 401, body: {code: 'usr.7', message: 'No'}})

  await expect(
    networkingService.post({url: SESSIONS, data: {}}),
  ).rejects.toMatchObject({errorCode: 'usr.7'})
  expect(server.seen).toHaveLength(1)
  expect(tokens().accessToken).toBe('old')
})

const page = '<html>Blocked</html>'

// None of these answers is the API's own word on the refresh token, so the session stays. The
// caller gets the refusal of its own request, core.1, rather than the failure of the refresh, and
// nothing is repeated.
test.each<[string, WireAnswer]>([
  ['lost', {isLost: true}],
  ['answered by a page', {body: page}],
  ['refused by a page', {status: 403, body: page}],
  ['refused without a reason', {status: 404, body: {}}],
])('a refresh that is %s leaves the player signed in', async (_, answer) => {
  const {release} = expire()
  release(answer)
  await expect(networkingService.get({url: '/x'})).rejects.toMatchObject({
    errorCode: 'core.1',
  })
  expect(sent('/x')).toHaveLength(1)
  expect(tokens()).toMatchObject({accessToken: 'old'})
})

// Here the refusal has a code, unlike the four above. The access token goes, and the request is
// repeated as a visitor's, so the caller still gets an answer.
test('a refresh that the API refuses signs the player out', async () => {
  const {release} = expire(({headers}) => ({body: {as: headers.authorization}}))
  release(refused)

  await expect(networkingService.get({url: '/x'})).resolves.toEqual({
    as: 'Bearer anon',
  })
  expect(tokens()).toMatchObject({accessToken: null, anonToken: 'anon'})
})

// The repeat without a player meets a 403. The caller gets an error of another type, and so can
// tell a player who left from a request that failed.
test('what visitors may not see is no failure for who was signed out', async () => {
  const body = {code: 'core.4', message: 'Sign in first'}
  const {release} = expire(() => ({status: 403, body}))
  release(refused)
  await expect(networkingService.get({url: '/x'})).rejects.toBeInstanceOf(
    PlayerLeftError,
  )
})

const newer = {...player, accessToken: 'newer', refreshToken: 'refresh-9'}

test.each([
  ['a sign-out', () => session.end(), {accessToken: null}],
  ['newer tokens', () => session.begin(newer), newer],
])('a late refresh leaves %s alone', async (_, change, held) => {
  // Both ends of the refresh are tried, success and refusal: the first must not bring the old
  // session back, the second must not end the newer one. Each pass needs its own session and its
  // own expire(), whose promise is used up.
  for (const answer of [{body: freshSession}, refused]) {
    session.begin(player)
    const {started, release} = expire()
    const request = networkingService.get({url: '/x'})
    await started
    await change()
    release(answer)
    await request
    expect(tokens()).toMatchObject(held)
  }
})

// Ben signs in while Ann's request is at the server. A refusal must not refresh or end his
// session, and even a good answer is turned into an error, since it holds her data. Nothing is
// repeated under his name.
test.each<[string, 'get' | 'post', WireAnswer]>([
  ['refused', 'post', refused],
  [
    'refused with its session',
    'post',
    {status: 403, body: {code: 'core.11', message: 'Over'}},
  ],
  ['answered', 'get', {body: {email: 'ann@pelto'}}],
])(
  'a request (%s, %s) leaves alone who signed in after its player',
  async (_, method, answer) => {
    const signIn = (userId: string) =>
      session.begin({userId, accessToken: userId, refreshToken: userId})
    signIn('ann')
    server.answer = () => {
      signIn('ben')
      return answer
    }
    await expect(
      networkingService[method]({url: '/entries'}),
    ).rejects.toMatchObject({errorCode: 2})
    expect(server.seen).toHaveLength(1)
    expect(tokens()).toMatchObject({accessToken: 'ben', userId: 'ben'})
  },
)

// Whoever sets refreshingPromise makes the service wait for it. The request then succeeds with the
// token that this promise put in place, and the service sends no refresh of its own.
test('a refresh that somebody else started holds failed requests back once', async () => {
  server.answer = ({headers}) =>
    headers.authorization === 'Bearer new' ? {} : refused
  networkingService.refreshingPromise = Promise.resolve().then(() => {
    session.begin({...player, ...freshSession})
  })
  await networkingService.get({url: '/x'})
  await networkingService.refreshingPromise

  expect(networkingService.refreshingPromise).toBeNull()
  expect(sent(SESSIONS)).toHaveLength(0)
})

/**
 * What a caller sees when the answer can't be read as the API's. The HTTP status is left out, so a
 * 500 with an HTML page looks the same as a lost connection.
 */
const generic = {name: 'Error', errorCode: 2, statusCode: undefined}
const graphQLHeader = {'is-graphql': 'true'}

// Pagination headers change the shape of the result: the list moves into data, with _metadata
// beside it. The page stays a string, and 'TRUE' in capitals doesn't count as true. The GraphQL
// header lets a 400 through with its body untouched.
test.each<[string, WireAnswer, unknown]>([
  ['a record', {body: {a: 1}}, {a: 1}],
  ['nothing', {status: 204}, ''],
  [
    'a page of a list',
    {
      body: [1, 2],
      headers: {'pagination-page': '2', 'pagination-hasmoreresults': 'TRUE'},
    },
    {data: [1, 2], _metadata: {page: '2', hasMoreResults: false}},
  ],
  [
    'GraphQL errors, whatever the status',
    {status: 400, body: {errors: []}, headers: graphQLHeader},
    {errors: []},
  ],
])('answers with %s', async (_, answer, result) => {
  server.answer = () => answer
  await expect(networkingService.get({url: '/x'})).resolves.toEqual(result)
})

test.each<[string, WireAnswer, unknown]>([
  [
    'a server error',
    {status: 404, body: {code: 'contest.108', message: 'Gone'}},
    {
      name: 'Server Error',
      message: 'Gone',
      errorCode: 'contest.108',
      statusCode: 404,
    },
  ],
  ['an error without a body', {status: 400}, generic],
  ['an error page', {status: 500, body: '<html>Down</html>'}, generic],
  ['a page in place of the answer', {status: 200, body: page}, generic],
  ['an unknown success', {status: 202, body: {a: 1}}, generic],
  ['a lost connection', {isLost: true}, generic],
  ['an empty GraphQL failure', {status: 500, headers: graphQLHeader}, generic],
])('fails for %s', async (_, answer, error) => {
  server.answer = () => answer
  const failure = networkingService.get({url: '/x'})
  await expect(failure).rejects.toBeInstanceOf(NetworkingError)
  await expect(failure).rejects.toMatchObject(error as object)
})

// A refusal means that the server certainly didn't do what was asked. After a 408, a 500 or a lost
// answer that stays open, so a payment must not be taken as declined.
test.each<[string, WireAnswer, boolean]>([
  ['a declined card', {status: 402, body: {code: 'payments.5'}}, true],
  ['a refusal without a code', {status: 403, body: {message: 'No'}}, true],
  ['a tired gateway', {status: 408, body: {message: 'Timeout'}}, false],
  ['a failure of the server', {status: 500, body: {code: 'core.14'}}, false],
  ['a lost answer', {isLost: true}, false],
])('%s tells whether the server said no', async (_, answer, isRefusal) => {
  server.answer = () => answer
  const failure = await networkingService.post({url: '/x'}).catch(it => it)
  expect(wasRefused(failure)).toBe(isRefusal)
})

test('a request that its caller gives up fails', async () => {
  const controller = new AbortController()
  // Gives up once the request has reached the server, so it is cut off on its way and not before
  // it is sent.
  server.answer = () => {
    controller.abort()
    return {}
  }
  await expect(
    networkingService.get({url: '/x', signal: controller.signal}),
  ).rejects.toMatchObject(generic)
})

test.each([
  ['core.9', null],
  ['core.1', 'old'],
])('after "%s" the player holds the token %s', async (code, accessToken) => {
  server.answer = () => ({status: 403, body: {code, message: 'No'}})
  await expect(networkingService.get({url: '/x'})).rejects.toMatchObject({
    errorCode: code,
  })
  expect(tokens().accessToken).toBe(accessToken)
})

// The HTTP status is 200 in all three. Code and status come from the first error's extensions, and
// an error without them takes the defaults clientBackend.1 and 500.
test.each<[string, WireAnswer, unknown]>([
  [
    'its first error',
    {
      body: {
        errors: [{message: 'No', extensions: {code: 'usr.6', status: 404}}],
      },
    },
    {message: 'No', errorCode: 'usr.6', statusCode: 404},
  ],
  [
    'an error that says nothing',
    {body: {errors: [{}]}},
    {
      name: 'GraphQL Server Error',
      message: 'Client Backend Error',
      errorCode: 'clientBackend.1',
      statusCode: 500,
    },
  ],
  ['a page instead of data', {body: '<html>'}, generic],
])('a query fails with %s', async (_, answer, error) => {
  server.answer = () => answer
  await expect(
    networkingService.graphQL({url: '/x', data: query}),
  ).rejects.toMatchObject(error as object)
})

test('a field that a query finds empty takes its default', async () => {
  const data = {wallets: [{cards: null, balance: 0}]}
  server.answer = () => ({body: {data}, headers: graphQLHeader})
  type Answer = {wallets: {cards?: string[]; balance: number}[]}
  const {wallets} = await networkingService.graphQL<Answer>({
    url: '/x',
    data: query,
  })
  // A default in destructuring applies to undefined but not to null, so cards becomes [] just
  // because the service has already removed the null. The balance of 0 must survive that.
  const read = wallets.map(({cards = [], balance}) => ({cards, balance}))
  expect(read).toEqual([{cards: [], balance: 0}])
})

// The query calls itself Balance, so the other operationName is caught before anything goes out.
test('a query under another name is not sent', async () => {
  await expect(
    networkingService.graphQL({
      url: '/x',
      data: {...query, operationName: 'GetLobbyData'},
    }),
  ).rejects.toMatchObject({errorCode: 'clientBackend.2'})
  expect(server.seen).toHaveLength(0)
})

test('the token stays with hosts of the configuration', async () => {
  const other = new WireServer()
  await other.open()
  other.answer = () => refused
  const ask = () => networkingService.get({url: `${other.url}/x`})
  await expect(ask()).rejects.toThrow()
  // The token goes by host, not by path: the configuration names '/wallet', yet '/x' on the same
  // host now gets it.
  trustAddressesOf({defaults: {urls: {wallet: `${other.url}/wallet`}}})
  await expect(ask()).rejects.toThrow()
  await other.close()
  const bearers = other.seen.map(({headers}) => headers.authorization)
  // Compares the first two requests alone, as the refusal of the second may lead to more.
  expect(bearers.slice(0, 2)).toEqual([undefined, 'Bearer old'])
})

// A relative address gets the missing slash, a full one replaces the base. Parameters that are
// undefined or null are left out, and a list repeats its name with brackets for each value.
test('addresses join with one slash, and lists name each value', async () => {
  const params = {statuses: ['open', 'active'], page: undefined, view: null}
  await networkingService.get({url: 'a/b', params})
  await networkingService.get({url: `${server.url}/c`})
  expect(server.seen.map(({url}) => decodeURIComponent(url))).toEqual([
    '/a/b?statuses[]=open&statuses[]=active',
    '/c',
  ])
})
