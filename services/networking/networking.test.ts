import {
  answer,
  fakeServer,
  fakeTokens,
  networkingOver,
  type Sent,
} from '@services/testing/fakes'

const isRenewal = ({data}: Sent) =>
  (data as {authentication?: {type?: string}} | undefined)?.authentication
    ?.type === 'refresh'
const bearer = ({headers}: Sent) => headers.Authorization

/** Takes only the token "new", which it gives for a renewal. */
function strictServer(
  renewal = answer(200, {accessToken: 'new', refreshToken: 'r2'}),
) {
  let release = () => {}
  const gate = new Promise<void>(resolve => {
    release = resolve
  })
  const server = fakeServer(async request => {
    if (!isRenewal(request)) {
      return bearer(request) === 'Bearer new'
        ? answer(200, {fine: true})
        : answer(401, {code: 'core.1', message: 'Token expired'})
    }
    await gate
    return renewal
  })
  return {...server, release}
}

const wager = {url: '/api/v1/wagers', data: {amountRisked: 1000}}
const flush = () => new Promise(resolve => setTimeout(resolve, 0))

test('an expired session is renewed once for all, and each request goes again once', async () => {
  const server = strictServer()
  const kept = {access: 'old', refresh: 'r1', anon: 'nobody'}
  const networking = networkingOver(server, fakeTokens(kept))

  const early = [networking.post(wager), networking.get({url: '/api/v1/a'})]
  await flush()
  const late = networking.get({url: '/api/v1/b'})
  const asked = networking.refreshSession()
  await flush()
  expect(server.requests).toHaveLength(3)
  server.release()

  const results = await Promise.all([...early, late])
  await asked
  expect(results).toEqual([{fine: true}, {fine: true}, {fine: true}])
  expect(kept).toMatchObject({access: 'new', refresh: 'r2'})

  const renewals = server.requests.filter(isRenewal)
  expect(renewals).toHaveLength(1)
  expect(bearer(renewals[0]!)).toBe('Bearer nobody')
  const sentTo = server.requests.map(({url}) => url.split('/').pop())
  expect(sentTo.filter(name => name === 'wagers')).toHaveLength(2)
  // It waited, so it went out with the new token at once.
  expect(sentTo.filter(name => name === 'b')).toHaveLength(1)
})

const signedIn = {access: 'old', refresh: 'r'}

test.each([
  ['a server in trouble', signedIn, answer(500), wager.url],
  ['a refused bet', signedIn, answer(400), wager.url],
  ['a wrong password', signedIn, answer(401), '/api/v1/sessions'],
  ['a bet of nobody', {}, answer(401), wager.url],
])('%s gets nothing sent twice', async (_, tokens, refusal, url) => {
  const server = fakeServer(() => refusal)
  const networking = networkingOver(server, fakeTokens(tokens))

  const result = await networking.post({...wager, url})
  expect(result.error).toEqual({statusCode: refusal.status})
  expect(server.requests).toHaveLength(1)
})

test('what a player who has left sent or read is nothing for the next one', async () => {
  const tokenOf = (uid: string) =>
    `x.${Buffer.from(JSON.stringify({uid})).toString('base64url')}.y`
  const kept = {access: ''}
  let response = answer(401)
  const server = fakeServer(() => {
    kept.access = tokenOf('bob')
    return response
  })
  const networking = networkingOver(server, fakeTokens(kept))

  kept.access = tokenOf('ann')
  const result = await networking.post(wager)
  expect(result.error?.statusCode).toBe(401)
  expect(server.requests).toHaveLength(1)

  kept.access = tokenOf('ann')
  response = answer(200, {user: 'ann'})
  await expect(networking.get({url: '/api/v1/users/ann'})).rejects.toThrow()
  kept.access = tokenOf('ann')
  const search = {url: '/api/v1/entries/bulk_search', isRead: true}
  await expect(networking.post(search)).rejects.toThrow()
  await expect(networking.get({url: '/api/v1/users/bob'})).resolves.toEqual({
    user: 'ann',
  })
})

test('a session that the server won’t renew is told, and the refusal stands', async () => {
  const server = strictServer(answer(401, {code: 'auth.3'}))
  server.release()
  const networking = networkingOver(
    server,
    fakeTokens({access: 'old', refresh: 'r1'}),
  )
  const onLost = jest.fn()
  networking.onSessionLost(onLost)

  const result = await networking.post(wager)
  expect(result.error?.errorCode).toBe('core.1')
  expect(onLost).toHaveBeenCalledTimes(1)
  expect(server.requests.filter(request => !isRenewal(request))).toHaveLength(1)
})

test('a renewal that ends after the sign-out signs nobody in', async () => {
  const server = strictServer()
  const kept: {access: string | null; refresh: string | null} = {
    access: 'old',
    refresh: 'r1',
  }
  const networking = networkingOver(server, fakeTokens(kept))

  const pending = networking.refreshSession()
  await flush()
  await networking.logOut()
  kept.access = null
  kept.refresh = null
  server.release()
  await pending
  expect(kept).toEqual({access: null, refresh: null})
})

test('a failure without an answer carries neither body nor token', async () => {
  const server = fakeServer(request => {
    throw Object.assign(new Error('Network Error'), {config: request})
  })
  const networking = networkingOver(server, fakeTokens({access: 'secret'}))

  const error = await networking
    .patch({
      url: '/api/v1/users/passwordReset/123456',
      data: {newPassword: 'hidden'},
    })
    .catch((reason: unknown) => reason)
  expect(error).toEqual(new Error('Network Error'))
  expect(JSON.stringify(error)).toBe('{}')
  expect(server.requests).toHaveLength(1)
})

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
  const tokens = fakeTokens({access: 'old', refresh: 'r1', anon: 'nobody'})
  const networking = networkingOver(server, tokens)
  await networking.get({url: 'https://elsewhere.test/x'})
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
  await networking.applyAppHeader('pelto')

  await expect(networking.get({url: '/api/v1/wagers'})).resolves.toEqual({
    wagers: [],
    _metadata: {hasMoreResults: true},
  })
  expect(server.requests[0]?.headers).toEqual({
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
