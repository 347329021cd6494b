/*
 * Starts a back-end for a test, takes the managers through the start against it and signs a player
 * in on request. startServices hands back the server, the managers and the configuration; signIn
 * takes those managers and fills the shared session that the user and token services read. The
 * server is left running for the caller.
 */
import '@platform/http/testing/realFetch'
import {session} from '@platform/session'
import {envConfigs} from '@services/environments'
import {createManagers} from '@services/registry/createManagers'
import type {ManagerRegistry} from '@services/registry/managers'
import {QueryKeys} from '@services/shared/enums'
import {startBackend} from '../../local-backend/server'

export const PASSWORD = 'Birdie123!'

/** All managers over a back-end of their own, started as the app starts them. */
export async function startServices() {
  const server = await startBackend({port: 0})
  const {production} = envConfigs
  // Changes the shared production entry in place, so both addresses lead to this server; a second
  // start replaces those of the first.
  Object.assign(production, {apiUrl: server.url, configServiceUrl: server.url})

  const managers = createManagers()
  const {cacheManager, configManager, groupManager, networkingManager} =
    managers
  cacheManager.set({
    key: QueryKeys.deepLinkCurrent,
    value: 'vaskpelto://steerablebuilds/?environment=production',
  })
  // The configuration has to be here first: the group address and the product id for the header
  // both come out of it.
  const config = await configManager.getRemoteConfig({env: 'production'})
  configManager.applyConfig({config})
  groupManager.init({baseURL: config.defaults?.urls?.groupService})
  await networkingManager.applyAppHeader(config.productId)
  return {server, managers, config}
}

/** As the app does. */
export async function signIn(
  {authenticationManager}: ManagerRegistry,
  email = 'player@pelto.test',
): Promise<string> {
  const answer = await authenticationManager.signIn({
    authentication: {type: 'email', credentials: {email, password: PASSWORD}},
  })
  session.begin(answer)
  return answer.userId!
}
