import '@platform/http/testing/realFetch'
import {envConfigs} from '@services/environments'
import {createManagers} from '@services/registry/createManagers'
import type {ManagerRegistry} from '@services/registry/managers'
import {QueryKeys} from '@services/shared/enums'
import type {TokenType} from '@services/tokens/PeltoTokenService'
import {startBackend} from '../../local-backend/server'

export const PASSWORD = 'Birdie123!'

/** All managers over a back-end of their own, started as the app starts them. */
export async function startServices() {
  const server = await startBackend({port: 0})
  const {production} = envConfigs
  Object.assign(production, {apiUrl: server.url, configServiceUrl: server.url})

  const mirror: Partial<Record<TokenType, string>> = {}
  const managers = createManagers({
    tokenMirror: {
      getToken: tokenType => mirror[tokenType],
      setToken: ({tokenType, token}) => {
        mirror[tokenType] = token
      },
    },
  })
  const {cacheManager, configManager, groupManager, networkingManager} =
    managers
  cacheManager.set({
    key: QueryKeys.deepLinkCurrent,
    value: 'vaskpelto://steerablebuilds/?environment=production',
  })
  await managers.tokenManager.init()
  const config = await configManager.getRemoteConfig({env: 'production'})
  configManager.applyConfig({config})
  groupManager.init({baseURL: config.defaults?.urls?.groupService})
  await networkingManager.applyAppHeader(config.productId)
  return {server, managers, config, mirror}
}

/** Keeps the new session as the app does. */
export async function signIn(
  {authenticationManager, tokenManager, userManager}: ManagerRegistry,
  email = 'player@pelto.test',
): Promise<string> {
  const {userId, accessToken, refreshToken} =
    await authenticationManager.signIn({
      authentication: {type: 'email', credentials: {email, password: PASSWORD}},
    })
  await userManager.setUserId({userId: userId!})
  await tokenManager.setRefreshToken({token: refreshToken!})
  await tokenManager.setAccessToken({token: accessToken!})
  return userId!
}
