import {servedBackend} from '../../../local-backend/testing/servedBackend'
import '@platform/http/testing/realFetch'
import {services} from '@dfs/services'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {resetAllStateAction, store} from '@dfs/store'
import {setUser} from '@dfs/store/slices/user'
import {network} from '@platform/network'
import {desk} from '@platform/recorder'
import {session} from '@platform/session'
import {storage} from '@platform/storage'
import {act} from '@testing-library/react-native'
import {connectClients} from '../startUp/connectClients'

const PASSWORD = 'Birdie123!'

/**
 * For tests: a local back-end for the file, with the library's own services and
 * store connected to it. Each test begins signed out in a fresh world.
 */
export function withLocalBackend() {
  const server = servedBackend()
  const localConfig = LibrarySetup.getInstance().envConfig()

  async function configure(): Promise<void> {
    const {defaultToken, tenant, product} = localConfig
    const address = {tenantId: tenant, productId: product}
    const config = await services.configService.getRemoteConfig(
      server.url,
      defaultToken,
      address,
    )
    connectClients(config, localConfig, services)
  }

  beforeEach(async () => {
    server.reset()
    await session.end()
    store.dispatch(resetAllStateAction())
    await storage.removeItem('money under way')
    desk.calls.length = 0
    for (const name of Object.keys(desk.answers)) delete desk.answers[name]
    const online = jest
      .spyOn(network, 'fetch')
      .mockResolvedValue({isConnected: true})
    await configure()
    online.mockRestore()
  })

  // Whatever is still asked for would be asked for on, without a server.
  afterAll(() =>
    session.begin({userId: 'nobody', accessToken: 'a', refreshToken: 'r'}),
  )

  return {
    get backend() {
      return server.backend
    },
    get accounts() {
      return server.backend.world.accounts
    },
    /** "METHOD /path" of what was asked since the last reset. */
    asked: (path?: string) =>
      server.backend.requests
        .find({path})
        .map(request => `${request.method} ${request.path}`),

    /** As player@pelto.test, admin@pelto.test, rookie@pelto.test... */
    async signIn(name = 'player'): Promise<void> {
      const answer = await services.authenticationService.logIn({
        type: 'email',
        credentials: {email: `${name}@pelto.test`, password: PASSWORD},
      })
      act(() => void session.begin(answer))
      const {user} = await services.userService.getUser()
      act(() => void store.dispatch(setUser(user)))
    },
  }
}
