/** @jest-environment node */
import type {TokenType} from '@services/tokens/PeltoTokenService'
import {buildServer, makeBackend} from '../../local-backend/server'
import {createManagers} from './createManagers'

const backend = makeBackend()
const server = buildServer(backend)
const mirror: Partial<Record<TokenType, string>> = {}

beforeAll(async () => {
  const {host} = new URL(await server.listen({port: 0}))
  // The phone's own fetch reaches nothing here.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, options) => {
    const headers = {...(options?.headers as Record<string, string>), host}
    const {statusCode, body} = await server.inject({url: String(url), headers})
    return new Response(body, {status: statusCode})
  })
})
afterAll(() => server.close())

test('a player signs in, outlives an expired session and signs out', async () => {
  const {
    authenticationManager,
    configManager,
    deviceInfoManager,
    networkingManager,
    tokenManager,
    userManager,
  } = createManagers({
    tokenMirror: {
      getToken: type => mirror[type],
      setToken: ({tokenType, token}) => {
        mirror[tokenType] = token
      },
    },
  })
  await tokenManager.init()
  const config = await configManager.getRemoteConfig({env: 'production'})
  configManager.applyConfig({config})
  await networkingManager.applyAppHeader(config.productId)

  const signIn = async (password: string) =>
    authenticationManager.signIn({
      authentication: {
        type: 'email',
        credentials: {email: 'player@pelto.test', password},
      },
      client: await deviceInfoManager.getDeviceInfo(),
    })
  const refused = await signIn('wrong')
  expect(refused.error).toMatchObject({errorCode: 'usr.7', statusCode: 401})
  const {userId, accessToken, refreshToken} = await signIn('Birdie123!')
  await userManager.setUserId({userId: userId!})
  await tokenManager.setRefreshToken({token: refreshToken!})
  await tokenManager.setAccessToken({token: accessToken!})

  await server.inject({method: 'POST', url: '/control/expire-tokens'})
  const answers = await Promise.all([
    userManager.getUser({}),
    userManager.getUser({}),
  ])
  expect(answers.map(answer => answer.user?._id)).toEqual([userId, userId])
  expect(mirror.accessToken).not.toBe(accessToken)
  const sessions = backend.requests.find({path: '/api/v1/sessions'})
  expect(sessions.map(({status}) => status)).toEqual([401, 200, 200])
  expect(sessions[1]).toMatchObject({
    headers: {'x-product-id': 'pelto'},
    body: {eventInfo: {client: {idfa: null}}},
  })

  await tokenManager.resetAccessToken()
  await tokenManager.resetRefreshToken()
  await networkingManager.get({url: '/api/v1/components'})
  expect(backend.requests.find({path: '/api/v1/components'})).toMatchObject([
    {sender: 'anonymous'},
  ])
})
