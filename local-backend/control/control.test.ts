/** @jest-environment node */
import {startTestBackend} from '../testing/client'
import {mayControl} from './mayControl'

/**
 * All tests share this server, so the reset before each one keeps faults, delays and changes from
 * reaching the next.
 */
const server = startTestBackend()
afterAll(() => server.close())
beforeEach(() => server.call('POST', '/control/reset'))

const config = '/api/v3/configuration/quorin/pelto'

test('a fault hits as many requests of its kind as asked, and no other', async () => {
  await server.call('POST', '/control/faults', {
    body: {path: '/api/v3/*', status: 500, times: 2},
  })
  // This path doesn't match the fault, so the request neither fails nor uses up one of the two
  // hits.
  const other = await server.call('GET', '/api/v1/usernames/Somebody')
  const statuses = []
  for (let time = 0; time < 3; time += 1) {
    statuses.push((await server.call('GET', config)).status)
  }
  expect([other.status, ...statuses]).toEqual([200, 500, 500, 200])
})

test('an answer can get lost after the work was done', async () => {
  const {accessToken: token} = await server.signIn()
  // Limited to PATCH so that the GET below, which looks whether the name was really changed, isn't
  // hit.
  await server.call('POST', '/control/faults', {
    body: {method: 'PATCH', status: 500, afterWork: true},
  })
  const change = {token, body: {username: 'Renamed'}}
  const answer = await server.call('PATCH', '/api/v1/users/player-1', change)
  expect(answer.status).toBe(500)
  const user = await server.call(
    'GET',
    `/control/users?email=player@pelto.test`,
  )
  expect(user.body.profile.username).toBe('Renamed')
})

test.each([
  ['answers', config],
  ['scripts', '/index.js'],
])('%s come late on demand', async (kind, path) => {
  // This seed makes them almost as late as may be.
  const body = {[kind]: 300, seed: 1}
  // The delay is a fraction of 300 ms taken from a hash of seed, path and count, and it has to be
  // above 5/6 to pass 250. Another path, or an earlier request for the same one after this call,
  // would give another fraction.
  await server.call('POST', '/control/lateness', {body})
  const begun = performance.now()
  await server.call('GET', path)
  expect(performance.now() - begun).toBeGreaterThan(250)
})

test('what still waits when the world is reset leaves the new one alone', async () => {
  const {accessToken: token} = await server.signIn()
  const {faults} = server.backend
  faults.hold({method: 'PATCH'})
  const change = {token, body: {username: 'Renamed'}}
  const late = server.call('PATCH', '/api/v1/users/player-1', change)
  // The held fault has one hit, so the list is empty as soon as the PATCH has arrived and taken
  // it. Resetting earlier would clear the fault before it held anything. setImmediate lets the
  // server, which runs in this process, work in between.
  while (faults.list().length > 0) await new Promise(setImmediate)
  // The reset also releases the held request, which can go on only once the new world is in place.
  await server.call('POST', '/control/reset')
  await late
  const {accounts} = server.backend.world.accounts
  expect(accounts.get('player-1')?.username).toBe('BirdieHunter')
})

// The last row is refused although host and origin agree, because the host is neither this
// computer nor an IP address. The origin 'null' can't be parsed as a URL and so equals no host.
test.each([
  ['a program', 'localhost:8090', undefined, true],
  ['the app', 'localhost:8090', 'http://localhost:8081', true],
  ['the app by number', 'localhost:8090', 'http://127.0.0.1:8081', true],
  ['the app on a phone', '10.0.0.7:8090', 'http://10.0.0.7:8081', true],
  ['another page', 'localhost:8090', 'https://news.test', false],
  ['a page by number', 'localhost:8090', 'http://10.0.0.9', false],
  ['a page in a frame', 'localhost:8090', 'null', false],
  ['a name that leads here', 'news.test:8090', 'http://news.test:8090', false],
])('%s at %s from %s may control: %s', (_, host, origin, may) => {
  expect(mayControl({host, origin})).toBe(may)
})

test('another page reaches no control route', async () => {
  const reset = async (origin: string, path = '/control/reset') =>
    (await server.call('POST', path, {headers: {origin}})).status
  expect(await reset('https://news.test')).toBe(403)
  // %63 is an encoded "c", so this spelling leads to the same route and has to be refused as well.
  expect(await reset('https://news.test', '/%63ontrol/reset')).toBe(403)
  expect(await reset('http://localhost:8081')).toBe(200)
})

test('the log holds no secret', async () => {
  const {accessToken, refreshToken} = await server.signIn()
  await server.call('GET', `/trifecta/results/c1?accessToken=${accessToken}`)
  await server.call('PATCH', '/api/v1/users/passwordReset/987654', {
    body: {newPassword: 'Eagle456!'},
  })
  const {body} = await server.call('GET', '/control/requests')
  const log = JSON.stringify(body)
  // Without this, an empty log would pass the loop below.
  expect(body).toHaveLength(3)
  for (const secret of [
    accessToken,
    refreshToken,
    'Birdie123!',
    'Eagle456!',
    '987654',
  ]) {
    expect(log).not.toContain(secret)
  }
})

test('a value of the world can be changed, and a reset takes it back', async () => {
  const path = 'accounts.accounts.player-1.verification.verified'
  const verified = async () => {
    const url = '/control/users?email=player@pelto.test'
    const {body} = await server.call('GET', url)
    return body.events.identityVerification.verified
  }
  // The path enters the accounts Map by the key player-1 and goes on through plain objects.
  await server.call('POST', '/control/change', {body: {path, value: false}})
  expect(await verified()).toBe(false)
  await server.call('POST', '/control/reset')
  expect(await verified()).toBe(true)

  // The world's accounts have no member `nobody`, so the walk ends at undefined and change answers
  // 404 instead of creating it.
  const unknown = {body: {path: 'accounts.nobody.name', value: 1}}
  expect((await server.call('POST', '/control/change', unknown)).status).toBe(
    404,
  )
})
