import {ServicesProvider, services} from '@dfs/services'
import {persistor, StoreProvider} from '@dfs/store'
import {PersistGate} from '@platform/persistence'
import type {ReactNode} from 'react'

/** What all of the library's components rely on. */
export const FantasyProviders = ({children}: {children: ReactNode}) => (
  <StoreProvider>
    <PersistGate persistor={persistor}>
      <ServicesProvider value={services}>{children}</ServicesProvider>
    </PersistGate>
  </StoreProvider>
)
