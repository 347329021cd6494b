import {ServicesProvider, services} from '@dfs/services'
import {StoreProvider} from '@dfs/store'
import {renderHook} from '@testing-library/react-native'
import type {ReactNode} from 'react'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'

const NO_INSETS = {top: 0, right: 0, bottom: 0, left: 0}

/** For tests: what the library puts around every screen. */
export const Library = ({children}: {children: ReactNode}) => (
  <StoreProvider>
    <ServicesProvider value={services}>
      <SafeAreaInsetsContext value={NO_INSETS}>
        {children}
      </SafeAreaInsetsContext>
    </ServicesProvider>
  </StoreProvider>
)

/** For tests: a use case as a screen of the library meets it. */
export const renderUseCase = <Result,>(useCase: () => Result) =>
  renderHook(useCase, {wrapper: Library})
