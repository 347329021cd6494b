import {ServicesProvider, services} from '@dfs/services'
import {StoreProvider} from '@dfs/store'
import {renderHook} from '@testing-library/react-native'
import type {ReactNode} from 'react'

/** For tests: what the library puts around every screen. */
export const Library = ({children}: {children: ReactNode}) => (
  <StoreProvider>
    <ServicesProvider value={services}>{children}</ServicesProvider>
  </StoreProvider>
)

/** For tests: a use case as a screen of the library meets it. */
export const renderUseCase = <Result,>(useCase: () => Result) =>
  renderHook(useCase, {wrapper: Library})
