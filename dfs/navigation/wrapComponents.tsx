import {ServicesProvider, services} from '@dfs/services'
import {persistor, StoreProvider} from '@dfs/store'
import {
  NavigationProvider,
  type RegisteredComponent,
  type ScreenProps,
} from '@platform/navigation'
import {PersistGate} from '@platform/persistence'
import {lazy, type ReactNode} from 'react'
import type {FantasyScreen} from './FantasyScreen'

const ComponentWrapper = lazy(async () => ({
  default: (await import('./ComponentWrapper')).ComponentWrapper,
}))

/** What every registered screen stands in, however and wherever it is shown. */
function Surroundings({
  componentId,
  isInGame,
  children,
}: ScreenProps & {isInGame?: boolean; children: ReactNode}) {
  return (
    <StoreProvider>
      <PersistGate persistor={persistor}>
        <ServicesProvider value={services}>
          <NavigationProvider componentId={componentId}>
            {isInGame ? (
              <ComponentWrapper>{children}</ComponentWrapper>
            ) : (
              children
            )}
          </NavigationProvider>
        </ServicesProvider>
      </PersistGate>
    </StoreProvider>
  )
}

export function wrapComponents(
  component: RegisteredComponent,
): RegisteredComponent<ScreenProps> {
  const Screen = component as RegisteredComponent<ScreenProps>
  const {useProgElimWrapper: isInGame} = component as Partial<FantasyScreen>
  return props => (
    <Surroundings componentId={props.componentId} isInGame={isInGame}>
      <Screen {...props} />
    </Surroundings>
  )
}
