import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {services} from '@dfs/services'
import {useMissedReads} from '@dfs/useCases/signals/useMissedReads'
import {
  NavigationProvider,
  type RegisteredComponent,
  type ScreenProps,
} from '@platform/navigation'
import {lazy, type ReactNode, use} from 'react'
import {FantasyProviders} from './FantasyProviders'
import type {FantasyScreen} from './FantasyScreen'

const ComponentWrapper = lazy(async () => ({
  default: (await import('./ComponentWrapper')).ComponentWrapper,
}))

const {GENERAL, ONBOARDING, MAIN, CONFIG_ERROR, FORCE_UPDATE} =
  NAVIGATION_SCREENS

/** Messages, and what is there to do without a configuration. */
const ALWAYS_READY: readonly (string | undefined)[] = [
  undefined,
  MAIN,
  CONFIG_ERROR,
  FORCE_UPDATE,
  ...Object.values(GENERAL),
  ...Object.values(ONBOARDING),
]

/**
 * The section can be opened before it knows where anything is to be had. The player then waits
 * as for a screen's code.
 */
function Configured({children}: {children: ReactNode}) {
  const {configService} = services
  if (!configService.getCurrentConfig()) use(configService.whenThere)
  useMissedReads()
  return children
}

/** What every registered screen stands in, however and wherever it is shown. */
function Surroundings({
  componentId,
  isInGame,
  children,
}: ScreenProps & {isInGame?: boolean; children: ReactNode}) {
  return (
    <FantasyProviders>
      <NavigationProvider componentId={componentId}>
        {isInGame ? <ComponentWrapper>{children}</ComponentWrapper> : children}
      </NavigationProvider>
    </FantasyProviders>
  )
}

export function wrapComponents(
  component: RegisteredComponent,
): RegisteredComponent<ScreenProps> {
  const Screen = component as RegisteredComponent<ScreenProps>
  const {useProgElimWrapper: isInGame, screenName} =
    component as Partial<FantasyScreen>
  const isReady = ALWAYS_READY.includes(screenName)
  return props => (
    <Surroundings componentId={props.componentId} isInGame={isInGame}>
      {isReady ? (
        <Screen {...props} />
      ) : (
        <Configured>
          <Screen {...props} />
        </Configured>
      )}
    </Surroundings>
  )
}
