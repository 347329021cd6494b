/*
 * Runs one player's session from end to end against a started test server: a refused sign-in, a
 * good one, a token revoked on the server, and the end of the session. The steps share one server
 * and its log of requests, so their order matters: the later checks count what the earlier steps
 * sent.
 */
import {session} from '@platform/session'
import {signIn, startServices} from '@services/testing/startServices'

let started: Awaited<ReturnType<typeof startServices>>
beforeAll(async () => {
  started = await startServices()
})
afterAll(() => started.server.close())

test('a player signs in, outlives an expired session and signs out', async () => {
  const {server, managers} = started
  const {
    authenticationManager,
    deviceInfoManager,
    networkingManager,
    userManager,
  } = managers
  const refused = await authenticationManager.signIn({
    authentication: {
      type: 'email',
      credentials: {email: 'player@pelto.test', password: 'wrong'},
    },
    client: await deviceInfoManager.getDeviceInfo(),
  })
  expect(refused.error).toMatchObject({errorCode: 'usr.7', statusCode: 401})
  const userId = await signIn(managers)
  const {accessToken} = session.now()!

  // A token of this very millisecond would stay good.
  await new Promise(resolve => setTimeout(resolve, 2))
  server.backend.world.accounts.accessRevokedAt = Date.now()
  // Both reads leave together with the revoked token, so two refusals meet while a single renewal
  // should serve them.
  const answers = await Promise.all([
    userManager.getUser({}),
    userManager.getUser({}),
  ])
  expect(answers.map(answer => answer.user?._id)).toEqual([userId, userId])
  expect(session.now()?.accessToken).not.toBe(accessToken)
  const sessions = server.backend.requests.find({path: '/api/v1/sessions'})
  // The wrong password gives 401, the sign-in 200, and the renewal the last 200; a renewal per
  // read would add a fourth entry.
  expect(sessions.map(({status}) => status)).toEqual([401, 200, 200])
  expect(sessions[0]).toMatchObject({
    headers: {'x-product-id': 'pelto'},
    body: {eventInfo: {client: {idfa: null}}},
  })

  await session.end()
  await networkingManager.get({url: '/api/v1/components'})
  expect(
    server.backend.requests.find({path: '/api/v1/components'}),
  ).toMatchObject([{sender: 'anonymous'}])
})
