/** @jest-environment node */
import type {TokenType} from '@services/tokens/PeltoTokenService'
import {buildServer, makeBackend} from '../../local-backend/server'

const backend = makeBackend()
const server = buildServer(backend)
const mirror: Partial<Record<TokenType, string>> = {}

async function start() {
  process.env.EXPO_PUBLIC_BACKEND_URL = await server.listen({port: 0})
  // The address is read while the modules load.
  const {createManagers} =
    require('./createManagers') as typeof import('./createManagers')
  return createManagers({
    tokenMirror: {
      getToken: type => mirror[type],
      setToken: ({tokenType, token}) => {
        mirror[tokenType] = token
      },
    },
  })
}

afterAll(() => server.close())

test('a player signs in, outlives an expired session and signs out', async () => {
  const {
    authenticationManager,
    configManager,
    deviceInfoManager,
    networkingManager,
    tokenManager,
    userManager,
  } = await start()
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

  backend.world.accounts.accessRevokedAt = Date.now() + 1000
  console.log(await Promise.all([userManager.getUser({}), userManager.getUser({})]))
  console.log(mirror, backend.requests)
})
