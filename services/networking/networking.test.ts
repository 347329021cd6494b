/*
 * Sends requests through `networkingOver` to fake servers and checks what went out, what came back
 * and what became of the session. The session is shared by the whole module, so each test starts
 * with the player "ann" signed in afresh. Several tests hold a renewal open or change the player
 * halfway through a request, which makes the order of their steps matter.
 */
import {session} from '@platform/session'
import {
  answer,
  fakeServer,
  fakeTokens,
  networkingOver,
  type Sent,
} from '@services/testing/fakes'

const signIn = (accessToken = 'old', userId = 'ann') =>
  session.begin({userId, accessToken, refreshToken: 'r1'})
beforeEach(() => void signIn())

const isRenewal = ({data}: Sent) =>
  (data as {authentication?: {type?: string}} | undefined)?.authentication
    ?.type === 'refresh'
const bearer = ({headers}: Sent) => headers.Authorization

/** Takes only the token "new", which it gives for a renewal. */
function strictServer(
  renewal = answer(200, {accessToken: 'new', refreshToken: 'r2'}),
) {
  let release = () => {}
  // The promise runs its callback at once, so `release` is already the real resolver when
  // `strictServer` returns it.
  const gate = new Promise<void>(resolve => {
    release = resolve
  })
  const server = fakeServer(async request => {
    if (!isRenewal(request)) {
      return bearer(request) === 'Bearer new'
        ? answer(200, {fine: true})
        : answer(401, {code: 'core.1', message: 'Token expired'})
    }
    // The renewal hangs here until the test calls `release`, which gives other requests time to
    // pile up behind it.
    await gate
    return renewal
  })
  return {...server, release}
}

const wager = {url: '/api/v1/wagers', data: {amountRisked: 1000}}
/**
 * A timer fires after the pending promise callbacks, so requests have gone as far as they can by
 * then.
 */
const flush = () => new Promise(resolve => setTimeout(resolve, 0))

/**
 * Shaped like a JWT whose middle part says it expired one second after the Unix epoch.
 */
const ended = `x.${Buffer.from('{"exp":1}').toString('base64url')}.x`

test('an expired session is renewed once for all, and each request goes again once', async () => {
  signIn(ended)
  const server = strictServer()
  const networking = networkingOver(server, fakeTokens({anon: 'nobody'}))

  const early = [networking.post(wager), networking.get({url: '/api/v1/a'})]
  await flush()
  const late = networking.get({url: '/api/v1/b'})
  const asked = networking.refreshSession()
  await flush()
  // The two early requests and one renewal. `late` is still held back, and `refreshSession` joined
  // the renewal instead of sending a second.
  expect(server.requests).toHaveLength(3)
  server.release()

  const results = await Promise.all([...early, late])
  await asked
  expect(results).toEqual([{fine: true}, {fine: true}, {fine: true}])
  expect(session.now()).toMatchObject({accessToken: 'new', refreshToken: 'r2'})

  const renewals = server.requests.filter(isRenewal)
  expect(renewals).toHaveLength(1)
  // `sendRenewal` passes no access token to `deliver`, so the request falls back to the anonymous
  // one.
  expect(bearer(renewals[0]!)).toBe('Bearer nobody')
  const sentTo = server.requests.map(({url}) => url.split('/').pop())
  // Once with the old token, refused with 401, and once with the new.
  expect(sentTo.filter(name => name === 'wagers')).toHaveLength(2)
  // It waited, so it went out with the new token at once.
  expect(sentTo.filter(name => name === 'b')).toHaveLength(1)
})

// Statuses 500 and 400 don't count as a refused token, the sessions address is exempt because a
// 401 there means a wrong password, and the last row has no session to renew.
test.each([
  ['a server in trouble', signIn, answer(500), wager.url],
  ['a refused bet', signIn, answer(400), wager.url],
  ['a wrong password', signIn, answer(401), '/api/v1/sessions'],
  ['a bet of nobody', session.end, answer(401), wager.url],
])('%s gets nothing sent twice', async (_, begin, refusal, url) => {
  await begin()
  const server = fakeServer(() => refusal)
  const networking = networkingOver(server)

  const result = await networking.post({...wager, url})
  expect(result.error).toEqual({statusCode: refusal.status})
  expect(server.requests).toHaveLength(1)
})

test('what a player who has left sent or read is nothing for the next one', async () => {
  let response = answer(401)
  const server = fakeServer(() => {
    // Bob signs in while Ann's request is being answered, so the player differs between sending
    // and receiving.
    signIn('new', 'bob')
    return response
  })
  const networking = networkingOver(server)
  await expect(networking.post(wager)).rejects.toThrow('Signed out')
  expect(server.requests).toHaveLength(1)

  response = answer(200, {user: 'ann'})
  for (const ask of [networking.get, networking.post]) {
    // The round before left Bob signed in, so Ann has to come back first.
    signIn()
    await expect(ask({url: '/api/v1/users/ann'})).rejects.toThrow('Signed out')
  }
  // Bob is already the player here, so the server's sign-in changes nobody and the same body gets
  // through.
  await expect(networking.get({url: '/api/v1/users/bob'})).resolves.toEqual({
    user: 'ann',
  })
})

test('what waits for a renewed token is dropped when its player leaves', async () => {
  signIn(ended)
  const server = strictServer()
  const networking = networkingOver(server)
  const refused = networking.get({url: '/api/v1/a'})
  await flush()
  // This one is never sent: it waits for the renewal that the first request's 401 began.
  const waiting = networking.post(wager)
  await flush()
  signIn('new', 'bob')
  server.release()
  const left = {reason: new Error('Signed out')}
  const ends = await Promise.allSettled([refused, waiting])
  expect(ends).toMatchObject([left, left])
  expect(server.requests.map(({url}) => url)).not.toContain(
    `https://api.test${wager.url}`,
  )
})

test('a session that the server won’t renew is over', async () => {
  const server = strictServer(answer(401, {code: 'auth.3'}))
  // Opened in advance, so the renewal is refused without a wait.
  server.release()
  const networking = networkingOver(server)
  expect((await networking.post(wager)).error?.statusCode).toBe(401)
  expect(session.now()).toBeUndefined()
  expect(server.requests.filter(request => !isRenewal(request))).toHaveLength(1)
})

test('a failure without an answer carries neither body nor token', async () => {
  const server = fakeServer(request => {
    // Mimics an HTTP client that hangs the whole request, token and body included, on its error.
    throw Object.assign(new Error('Network Error'), {config: request})
  })
  signIn('secret')
  const networking = networkingOver(server)

  const error = await networking
    .patch({
      url: '/api/v1/users/passwordReset/123456',
      data: {newPassword: 'hidden'},
    })
    .catch((reason: unknown) => reason)
  expect(error).toEqual(new Error('Network Error'))
  // `toEqual` looks at an error's message, so this also proves that no `config` came along:
  // `message` itself isn't enumerable and doesn't show up in JSON.
  expect(JSON.stringify(error)).toBe('{}')
  expect(server.requests).toHaveLength(1)
})

// One slash joins address and path whether both, one or neither brings its own; a full url ignores
// the base address.
test.each([
  ['/api/v1/contests', 'https://api.test/', 'https://api.test/api/v1/contests'],
  ['api/v1/contests', 'https://api.test', 'https://api.test/api/v1/contests'],
  ['https://groups.test/api', 'https://api.test', 'https://groups.test/api'],
])('%s on %s is %s', async (url, baseURL, expected) => {
  const server = fakeServer()
  const networking = networkingOver(server)
  networking.baseURL = baseURL
  await networking.get({url})
  expect(server.requests[0]?.url).toBe(expected)
})

test.each([200, 403, 502])(
  'a page is no answer, not even with status %i',
  async status => {
    const server = fakeServer(() => answer(status, '<!doctype html><title>'))
    const networking = networkingOver(server)
    await expect(networking.post(wager)).rejects.toThrow()
  },
)

test('a host that the configuration doesn’t name gets no token and renews none', async () => {
  const server = fakeServer(() => answer(401, {code: 'core.1'}))
  const networking = networkingOver(server, fakeTokens({anon: 'nobody'}))
  await networking.get({url: 'https://elsewhere.test/x'})
  // A single entry shows both things: no renewal followed the 401, and not even the anonymous
  // token was sent.
  expect(server.requests.map(bearer)).toEqual([undefined])
})

test('nothing goes out before the address of the API is known', async () => {
  const server = fakeServer()
  const networking = networkingOver(server)
  networking.baseURL = ''
  await expect(networking.get({url: '/api/v1/contests'})).rejects.toThrow()
  expect(server.requests).toEqual([])
})

test('paging headers tell whether more follows, and the app says who it is', async () => {
  const server = fakeServer(() => ({
    status: 200,
    data: {wagers: []},
    headers: {'pagination-hasmoreresults': 'true'},
  }))
  const networking = networkingOver(server)
  // Awaited, because the headers are set only after the device information has arrived.
  await networking.applyAppHeader('pelto')

  await expect(networking.get({url: '/api/v1/wagers'})).resolves.toEqual({
    wagers: [],
    _metadata: {hasMoreResults: true},
  })
  // A GET has no `Content-Type`, and `applyAppHeader` skips headers without a value, hence no
  // build or device id.
  expect(server.requests[0]?.headers).toEqual({
    Authorization: 'Bearer old',
    'x-app-name': 'Pelto',
    'x-app-version': '1.5.2',
    'x-platform': 'ios',
    'x-product-id': 'pelto',
  })
})

test.each(['get', 'PUT'])('a request of type %s is refused', async type => {
  const request = {type: type as 'GET', path: '/api/v1/contests'}
  await expect(networkingOver(fakeServer()).request(request)).rejects.toBe(
    `Type: ${type} is not a valid request type.`,
  )
})
