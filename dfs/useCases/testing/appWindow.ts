/*
 * Replaces the host's alerts and popups with the test's callbacks, grants permissions and reports
 * a connection, then connects the clients with the configuration from the given address. Next it
 * opens the session, loads the player if there is one and renders the hook that follows money
 * under way. The returned methods change the session and load the player again. All of this works
 * on shared singletons, so a second window needs a JavaScript environment of its own.
 */
import {services} from '@dfs/services'
import type {NagAlertOptions, PopupOptions} from '@dfs/setup/hostTypes'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {store} from '@dfs/store'
import {setUser} from '@dfs/store/slices/user'
import {readBalance} from '@dfs/wallet/readBalance'
import {useMoneyUnderWay} from '@dfs/wallet/useMoneyUnderWay'
import {clock} from '@platform/clock'
import {network} from '@platform/network'
import {permissions} from '@platform/permissions'
import {session} from '@platform/session'
import {renderUseCase} from '../renderUseCase'
import {connectClients} from '../startUp/connectClients'

const PASSWORD = 'Birdie123!'

export type Shown = {
  /** With the player who reads it. */
  alert: (alert: NagAlertOptions, userId?: string) => void
  popup: (popup: PopupOptions) => void
}

/** For tests: one window of the app as `browser.ts` opens it, connected to a back-end. */
export async function startWindow(url: string, shown: Shown) {
  const setup = LibrarySetup.getInstance()
  // Reads the session when the alert is shown, so the alert comes with whoever is signed in at
  // that moment, or undefined.
  setup.showNagAlert = alert => shown.alert(alert, session.now()?.userId)
  setup.showPopup = shown.popup
  permissions.check = async () => 'granted'
  network.fetch = async () => ({isConnected: true})
  const localConfig = setup.envConfig()
  const {defaultToken, tenant, product} = localConfig
  const address = {tenantId: tenant, productId: product}
  const config = await services.configService.getRemoteConfig(
    url,
    defaultToken,
    address,
  )
  // Comes before the session and the player are loaded, as those requests go through the connected
  // clients.
  connectClients(config, localConfig, services)

  async function loadPlayer(): Promise<void> {
    // With nobody signed in there is nothing to ask for, and the store stays as it is.
    if (!session.now()) return
    const {user} = await services.userService.getUser()
    store.dispatch(setUser(user))
    await readBalance()
  }
  await session.open()
  await loadPlayer()
  // Rendered last, so the hook starts with the session open and the player's balance already read.
  renderUseCase(useMoneyUnderWay)

  return {
    services,
    session,
    store,
    clock,
    renderUseCase,

    /** As player@pelto.test, say. */
    async signIn(name: string): Promise<void> {
      const answer = await services.authenticationService.logIn({
        type: 'email',
        credentials: {email: `${name}@pelto.test`, password: PASSWORD},
      })
      // The session has to be entered first, since loadPlayer does nothing without one.
      await session.enter(answer)
      await loadPlayer()
    },

    /** Another window may have signed in or out. */
    async look(): Promise<void> {
      await session.look()
      await loadPlayer()
    },
  }
}
