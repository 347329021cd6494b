import {requestConfigEarly} from '@app/startup/useGetRemoteConfig'
import {GolfStoreProvider, persistor} from '@app/store'
import {tokenMirror} from '@app/store/tokenMirror'
import {reportFailuresTo} from '@platform/async/start'
import {eventLogger} from '@platform/eventLogger'
import {PersistGate} from '@platform/persistence'
import {queryClient} from '@services/cache/queryClient'
import {PopupProvider} from '@services/popup/PopupProvider'
import {createManagers} from '@services/registry/createManagers'
import {ManagersProvider} from '@services/registry/ManagersProvider'
import {QueryClientProvider} from '@tanstack/react-query'
import {App, type AppProps} from './App'
import {LiveEvents} from './LiveEvents'

export {persistor}

const managers = createManagers({tokenMirror})
reportFailuresTo(eventLogger.error)
requestConfigEarly(managers.configManager)

/** The golf app, and with it the first thing that a player sees. */
export function Root(props: AppProps) {
  return (
    <GolfStoreProvider>
      <PersistGate persistor={persistor}>
        <QueryClientProvider client={queryClient}>
          <ManagersProvider managers={managers}>
            <PopupProvider>
              <App {...props} />
              <LiveEvents />
            </PopupProvider>
          </ManagersProvider>
        </QueryClientProvider>
      </PersistGate>
    </GolfStoreProvider>
  )
}
