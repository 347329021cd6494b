import {ServicesProvider, services} from '@dfs/services'
import {persistor, StoreProvider} from '@dfs/store'
import {
  NavigationProvider,
  type RegisteredComponent,
  type ScreenProps,
} from '@platform/navigation'
import {PersistGate} from '@platform/persistence'
import {type ComponentType, lazy} from 'react'
import {StyleSheet} from 'react-native'
import {GestureHandlerRootView} from 'react-native-gesture-handler'
import type {FantasyScreen} from './FantasyScreen'

const ComponentWrapper = lazy(async () => ({
  default: (await import('./ComponentWrapper')).ComponentWrapper,
}))

/** What every registered screen stands in, however and wherever it is shown. */
export function wrapComponents(
  component: RegisteredComponent,
): ComponentType<ScreenProps> {
  const Screen = component as ComponentType<ScreenProps>
  const {useProgElimWrapper: isInGame} = component as Partial<FantasyScreen>

  return function WrappedScreen(props) {
    const screen = <Screen {...props} />
    return (
      <StoreProvider>
        <PersistGate persistor={persistor}>
          <ServicesProvider value={services}>
            <NavigationProvider componentId={props.componentId}>
              <GestureHandlerRootView style={styles.root}>
                {isInGame ? (
                  <ComponentWrapper>{screen}</ComponentWrapper>
                ) : (
                  screen
                )}
              </GestureHandlerRootView>
            </NavigationProvider>
          </ServicesProvider>
        </PersistGate>
      </StoreProvider>
    )
  }
}

const styles = StyleSheet.create({
  // Touches beside a banner reach the screen under it.
  root: {flex: 1, pointerEvents: 'box-none'},
})
