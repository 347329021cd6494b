/*
 * Checks the screen ids against the map of screens, how loading fails, and what wrapComponents
 * puts around a screen. The loading tests go through loadScreen or a registered component, while
 * the others render small wrapped components directly. They share the real store, persistor and
 * services, so a test can't count on a fresh state.
 */
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {services} from '@dfs/services'
import {persistor, store} from '@dfs/store'
import {setTokens} from '@dfs/store/slices/authentication'
import {useIsSignedIn} from '@dfs/useCases/account/useIsSignedIn'
import {useI18nService} from '@dfs/useCases/useService'
import {appState} from '@platform/appState'
import {Navigation, useComponentId} from '@platform/navigation'
import {Text} from '@platform/primitives'
import {useRead} from '@platform/reads/useRead'
import {
  act,
  render,
  renderAsync,
  screen,
  waitFor,
} from '@testing-library/react-native'
import {Suspense} from 'react'
import {View} from 'react-native'
import type {FantasyScreen} from './FantasyScreen'
import {loadScreen, registerNavigationScreens} from './registry'
import {SCREENS} from './screens'
import {wrapComponents} from './wrapComponents'

/**
 * Some entries are ids themselves and others are groups of ids: {A: 'a', B: {C: 'c'}} gives ['a',
 * 'c'].
 */
const ids = Object.values(NAVIGATION_SCREENS).flatMap(group =>
  typeof group === 'string' ? [group] : Object.values<string>(group),
)

test('no two ids are the same, and each screen carries its own', async () => {
  expect(new Set(ids).size).toBe(ids.length)
  // The check runs from the map to the ids and not back, because an id may have no screen, as the
  // next test shows.
  for (const id of Object.keys(SCREENS)) {
    expect(ids).toContain(id)
    const loaded = (await loadScreen(id)) as FantasyScreen
    expect(loaded.screenName).toBe(id)
  }
})

test('an id without a screen is refused', async () => {
  const {FAQ} = NAVIGATION_SCREENS.HELP_CENTER
  await expect(loadScreen(FAQ)).rejects.toThrow(FAQ)
})

test('a screen without texts doesn’t come, or its player would read their keys', async () => {
  registerNavigationScreens()
  // The failure passes through loadWithTexts as long as the text service hasn't been initialized;
  // after that it would be swallowed and the popup would load.
  jest
    .spyOn(services.i18nService, 'textsReady')
    .mockRejectedValueOnce(new Error('Lost'))
  const popup = {name: NAVIGATION_SCREENS.GENERAL.POPUP, passProps: {}}
  await expect(Navigation.showOverlay(popup)).rejects.toThrow('Lost')
})

function Probe() {
  const isSignedIn = useIsSignedIn()
  useI18nService()
  return <Text>{`${useComponentId()} ${isSignedIn}`}</Text>
}
const Wrapped = wrapComponents(Probe)
/**
 * Its screenName is what sets it apart from Probe, which has none and is drawn without a
 * configuration.
 */
const Early = wrapComponents(
  Object.assign(() => <Text>lobby</Text>, {
    screenName: NAVIGATION_SCREENS.LOBBY.HOME,
  }),
)

test('a screen finds the store, the services and its own id around it', async () => {
  render(<Wrapped componentId="mine" />)
  // The saved state may already be back, depending on timing, and then no further change would
  // resolve the wait below.
  if (!persistor.isBootstrapped()) {
    // Nothing is drawn before the saved state is back.
    expect(screen.toJSON()).toBeNull()
    await act(
      () => new Promise<void>(resolve => void persistor.subscribe(resolve)),
    )
  }
  expect(screen.getByText('mine false')).toBeOnTheScreen()
  act(() => {
    store.dispatch(setTokens({accessToken: 'a', refreshToken: 'b'}))
  })
  expect(screen.getByText('mine true')).toBeOnTheScreen()
})

test('a screen that is opened during the start waits for the configuration', async () => {
  await renderAsync(
    <View>
      <Suspense fallback={<Text>waiting</Text>}>
        <Early componentId="early" />
      </Suspense>
    </View>,
  )
  expect(screen.getByText('waiting')).toBeOnTheScreen()
  const document = JSON.stringify({defaults: {urls: {}}})
  // A new Response for each call, because a body can be read just once.
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => new Response(document))
  await act(() =>
    services.configService.getRemoteConfig('https://api.test', 'token', {
      configId: 'c1',
    }),
  )
  expect(await screen.findByText('lobby')).toBeOnTheScreen()
})

test('what a screen shows is read again as the player returns, also without the section', async () => {
  const ask = jest.fn(async () => 'balance')
  const Deposit = wrapComponents(
    Object.assign(
      () => <Text>{useRead({key: ['fantasy', 'shown'], ask}).answer}</Text>,
      {screenName: NAVIGATION_SCREENS.WALLET.DEPOSIT_FUNDS},
    ),
  )
  // The spy has to be in place before rendering, to catch the listeners that the screen adds. It
  // still calls the real onChange.
  const listeners = jest.spyOn(appState, 'onChange')
  await renderAsync(<Deposit componentId="deposit" />)
  expect(await screen.findByText('balance')).toBeOnTheScreen()
  for (const phase of ['inactive', 'active'] as const) {
    for (const [follow] of listeners.mock.calls) follow(phase)
  }
  // One read on opening and one on return; going inactive adds none.
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(2))
})
