/*
 * Runs the real launch and reload paths against a small host screen and checks what the player
 * ends up seeing. The first test follows startAppWithNavigation through the launch event into the
 * tabs and out again, then reads the recorded screen views. The second calls keepPlace directly,
 * without that launch. Sound, video and the kept visit are replaced, and timers are faked so that
 * waits can be skipped.
 */
import {openGameByLink} from '@dfs/eliminationGame/openGameByLink'
import {services} from '@dfs/services'
import {start} from '@platform/async/start'
import {Navigation} from '@platform/navigation'
import {emit} from '@platform/navigation/events'
import {goBack} from '@platform/navigation/navigator'
import {Root} from '@platform/navigation/view/Root'
import {Text} from '@platform/primitives'
import {desk} from '@platform/recorder'
import {
  act,
  fireEvent,
  render,
  screen,
  waitFor,
} from '@testing-library/react-native'
import {goToLobby} from '.'
import {keepPlace} from './keepPlace'
import {startAppWithNavigation} from './launch'

jest.mock('@platform/sound', () => ({loadSound: () => ({}), setSoundMode() {}}))
jest.mock('@platform/video', () => ({}))
jest.mock('@platform/visit', () => ({
  keep: () => {},
  // With an answer for the live game alone, keepPlace finds no fantasy place and goes straight on
  // to returnToGame.
  recall: (name: string) => (name === 'live game' ? 'contest' : undefined),
}))

// What launch does later goes with the test.
beforeEach(() => jest.useFakeTimers({advanceTimers: true}))
afterEach(() => jest.restoreAllMocks())

const HostRoot = () => <Text>golf</Text>

// The first screen would otherwise wait for the modules of all others.
beforeAll(() => import('./screens'))

/** A popup heeds no press that may have been meant for what it covers. */
async function answer(button: string): Promise<void> {
  await screen.findByTestId(button)
  await act(() => jest.advanceTimersByTimeAsync(500))
  // The button is looked up again, since the popup may have been drawn anew while the time passed.
  fireEvent.press(screen.getByTestId(button))
}

test('the fantasy tabs open over the host and are left through a question', async () => {
  const config = {tenantId: 'quorin', productId: 'pelto', defaults: {}}
  jest.spyOn(services.configService, 'getCurrentConfig').mockReturnValue(config)
  startAppWithNavigation()
  Navigation.registerComponent('host', () => HostRoot)
  Navigation.events().onAppLaunched(() => {
    start(
      Navigation.setRoot({name: 'host', options: {topBar: {visible: false}}}),
    )
  })
  // Both launch listeners have to be registered before this, as it is the one announcement they
  // react to.
  emit('appLaunched', undefined)
  render(<Root />)
  await screen.findByText('golf')

  act(goToLobby)
  const tabs = await screen.findAllByRole('tab')
  expect(tabs.map(tab => tab.props.accessibilityLabel)).toEqual([
    "Pick 'Em",
    'More Games',
    'Entries',
    'Recent Wins',
    'More',
  ])

  fireEvent.press(await screen.findByTestId('goBackToPelto'))
  // This answer stays in the section; secondary-0 further down leaves it.
  await answer('popup-button-secondary-1')
  await waitFor(() =>
    expect(screen.queryByTestId('popup')).not.toBeOnTheScreen(),
  )
  expect(screen.getByRole('tab', {name: "Pick 'Em"})).toBeOnTheScreen()

  // Whatever the phone's back key leaves, it asks the same.
  act(() => void goBack())
  await answer('popup-button-secondary-0')
  await waitFor(() => expect(screen.queryAllByRole('tab').length).toBe(0))
  expect(screen.getByText('golf')).toBeOnTheScreen()

  const views = desk.calls
    .filter(({operation}) => operation === 'logScreenView')
    .map(({details}) => (details as {screen_name: string}).screen_name)
  // The popup names have the form of logMessageView: the screen, no kind, then the code
  // lobby.exitApp. Staying adds no second view of the lobby.
  expect(views).toEqual([
    'host',
    '@lobby/pickEm',
    '@general/popup-lobby.exitApp',
    '@general/popup-lobby.exitApp',
    'host',
  ])
})

test('a reload leads back into the live game, which waits for its configuration', async () => {
  openGameByLink()
  Navigation.registerComponent('host', () => HostRoot)
  await Navigation.setRoot({name: 'host'})
  render(<Root />)
  // The first test's configuration mock has been restored by now, so the game starts without it.
  await act(keepPlace)
  await act(() => jest.advanceTimersByTimeAsync(3000))
  expect(screen.queryByText('Try again')).not.toBeOnTheScreen()
  fireEvent.press(screen.getByText('Go back'))
  expect(screen.getByText('golf')).toBeOnTheScreen()
})
