import {followSession} from '@app/session/followSession'
import {requestConfigEarly} from '@app/startup/useGetRemoteConfig'
import {GolfStoreProvider, persistor} from '@app/store'
import {reportFailuresTo, start} from '@platform/async/start'
import {eventLogger} from '@platform/eventLogger'
import {PlayerHasLeft} from '@platform/http/asPlayer'
import {PersistGate} from '@platform/persistence'
import {readsClient} from '@platform/reads/client'
import {session} from '@platform/session'
import {PopupProvider} from '@services/popup/PopupProvider'
import {createManagers} from '@services/registry/createManagers'
import {QueryClientProvider} from '@tanstack/react-query'
import {App, type AppProps} from './App'
import {LiveEvents} from './LiveEvents'
import {popup} from './popupOverlay'
import {preloadScreens} from './ScreenSwitch'

export {persistor}

const managers = createManagers()
// Whoever signs out while something is read has broken nothing.
reportFailuresTo(error => {
  if (!(error instanceof PlayerHasLeft)) eventLogger.error(error)
})
requestConfigEarly(managers.configManager)
followSession()
// The code of the first screen is on its way before the start is through.
start(async () => {
  const player = await session.open()
  preloadScreens({isSignedIn: !!player, needsUpdate: false})
})

/** The golf app, and with it the first thing that a player sees. */
export function Root(props: AppProps) {
  return (
    <GolfStoreProvider>
      <PersistGate persistor={persistor}>
        <QueryClientProvider client={readsClient}>
          <PopupProvider popup={popup}>
            <App {...props} />
            <LiveEvents />
          </PopupProvider>
        </QueryClientProvider>
      </PersistGate>
    </GolfStoreProvider>
  )
}
