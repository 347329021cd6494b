/** @jest-environment node */
import {startTestBackend} from '../testing/client'

const server = startTestBackend()
afterAll(() => server.close())
// The tests share one server, so what one of them changes, such as a username or password, must be
// undone before the next.
beforeEach(() => server.call('POST', '/control/reset'))

/**
 * `eventInfo` is not in the schema of the sessions route, which drops unknown keys, so an empty
 * object will do.
 */
const signInWith = (type: string, credentials: object) =>
  server.call('POST', '/api/v1/sessions', {
    body: {authentication: {type, credentials}, eventInfo: {}},
  })

const email = 'player@pelto.test'
const password = 'Birdie123!'

// The first two rows show that "email" and "password" go the same way and that the case of an
// address does not matter, while that of a password does. The Google tokens are plain text: the
// part after the dot, "test", does not parse as JSON, so the address is found by pattern instead.
test.each([
  ['email', {email, password}, 200, undefined],
  ['password', {email: 'Player@Pelto.test', password}, 200, undefined],
  ['password', {email, password: 'birdie123!'}, 401, 'usr.7'],
  ['email', {email: 'nobody@pelto.test', password}, 404, 'usr.6'],
  ['google', {providerToken: 'google:player@pelto.test'}, 200, undefined],
  ['google', {providerToken: 'google:new@pelto.test'}, 404, 'usr.6'],
  ['google', {providerToken: ''}, 404, 'usr.6'],
  ['phone', {phone: '4125550101', code: '123456'}, 401, 'usr.1'],
  ['refresh', {refreshToken: 'x.y.z'}, 401, 'auth.3'],
])('signing in by %s with %j', async (type, credentials, status, code) => {
  // A session carries no `code`, hence the undefined in the rows that succeed.
  const answer = await signInWith(type, credentials)
  expect([answer.status, answer.body.code]).toEqual([status, code])
})

test('an old refresh token still opens a session, an access token never', async () => {
  const first = await server.signIn()
  const second = await signInWith('refresh', first)
  expect(second.body.accessToken).not.toBe(first.accessToken)
  expect((await signInWith('refresh', first)).status).toBe(200)

  // The world takes refresh tokens repeatedly until this setting is switched on.
  await server.call('POST', '/control/change', {
    body: {path: 'accounts.takesRefreshTokensOnce', value: true},
  })
  // Uses are recorded even while the setting is off, so the first token already counts as spent.
  expect((await signInWith('refresh', first)).status).toBe(401)
  // The second refresh token has not been used yet, so it works once and then fails.
  expect((await signInWith('refresh', second.body)).status).toBe(200)
  expect((await signInWith('refresh', second.body)).status).toBe(401)

  // An access token is signed in the same way and has not expired; its `kind` alone gets it
  // refused.
  const stolen = {refreshToken: first.accessToken}
  expect((await signInWith('refresh', stolen)).status).toBe(401)
})

// The rows hold functions because Jest builds the table before the hooks run, when the world has
// not been reset for the test.
test.each([
  ['no token', async () => '', 'core.2'],
  ['a forged one', async () => 'aaa.e30.bbb', 'core.3'],
  [
    'a refresh token',
    async () => (await server.signIn()).refreshToken,
    'core.9',
  ],
  [
    'an expired one',
    async () => {
      const {accessToken} = await server.signIn()
      // This moves the clock on by 3,601 seconds, so the case relies on access tokens lasting no
      // longer than an hour.
      server.pass(60 * 60 * 1000 + 1000)
      return accessToken
    },
    'core.1',
  ],
  [
    'one from before all were expired',
    async () => {
      const {accessToken} = await server.signIn()
      // Ten milliseconds are enough to date the token before the expiry, since `sessionOf` keeps
      // fractions of a second in `iat`.
      server.pass(10)
      await server.call('POST', '/control/expire-tokens')
      return accessToken
    },
    'core.1',
  ],
])('%s is refused', async (_, tokenOf, code) => {
  const token = await tokenOf()
  const answer = await server.call('GET', '/api/v1/users/player-1', {token})
  expect([answer.status, answer.body.code]).toEqual([401, code])
})

test('players change only themselves', async () => {
  const {accessToken: token} = await server.signIn()
  const change = {token, body: {username: 'Hijacked'}}
  const other = await server.call('PATCH', '/api/v1/users/admin-1', change)
  expect(other.status).toBe(403)
  const own = await server.call('PATCH', '/api/v1/users/player-1', change)
  expect(own.body.user.profile.username).toBe('Hijacked')
})

describe('signing up', () => {
  // `more` is spread last and replaces whole fields, so a row that gives `authentication` must
  // give all of it.
  const signUp = (more: object) =>
    server.call('POST', '/api/v2/users', {
      body: {
        username: 'NewPlayer',
        authentication: {type: 'password', credentials: {password}},
        acceptedTerms: true,
        emailAddress: 'new@pelto.test',
        ...more,
      },
    })

  test.each([
    ['a taken name', {username: 'birdiehunter'}, 'usr.64'],
    ['a short name', {username: 'Al'}, 'usr.12'],
    ['a taken address', {emailAddress: 'PLAYER@pelto.test'}, 'usr.49'],
    ['terms not accepted', {acceptedTerms: false}, 'core.6'],
    [
      'a phone whose code never came back',
      {
        authentication: {type: 'phone', credentials: {phone: '4125550199'}},
      },
      'usr.72',
    ],
  ])('%s is refused', async (_, more, code) => {
    expect((await signUp(more)).body.code).toBe(code)
  })

  // The token is fetched before the account is closed, to show that a token still within its time
  // stops working too.
  test('opens an account that signs in, until it is closed', async () => {
    expect((await signUp({})).status).toBe(201)
    const {userId, accessToken: token} = await server.signIn('new@pelto.test')
    await server.call('PATCH', `/api/v1/users/${userId}/status`, {
      token,
      body: {newStatus: 'deleted'},
    })
    expect(await server.signIn('new@pelto.test')).toMatchObject({code: 'usr.6'})
    const after = await server.call('GET', `/api/v1/users/${userId}`, {token})
    expect(after.body.code).toBe('core.11')
  })
})

test('a reset code works once, for its own address, within half an hour', async () => {
  const reset = (code: string, emailAddress: string) =>
    server.call('PATCH', `/api/v1/users/passwordReset/${code}`, {
      body: {emailAddress, newPassword: 'Eagle456!'},
    })
  const newCode = async () => {
    await server.call('POST', '/api/v1/users/passwordReset', {
      body: {emailAddress: email},
    })
    const url = `/control/reset-code?email=${email}`
    return (await server.call('GET', url)).body.code as string
  }

  // The attempt with the wrong address must not use up the code, or the next line would fail.
  const code = await newCode()
  expect((await reset(code, 'admin@pelto.test')).body.code).toBe('usr.1')
  expect((await reset(code, email)).status).toBe(200)
  expect((await reset(code, email)).body.code).toBe('usr.1')
  expect((await server.signIn(email, 'Eagle456!')).userId).toBe('player-1')

  const late = await newCode()
  // One minute past the half hour gives usr.2 for an expired code, as against usr.1 for a wrong or
  // spent one.
  server.pass(31 * 60 * 1000)
  expect((await reset(late, email)).body.code).toBe('usr.2')
})
