/*
 * Drives the location gates through the navigation root, with permissions and configuration mocked
 * and the app-state listeners captured. The 'deposit' screen plays the caller: a press asks for
 * the permission and leaves the pending answer in the shared `asked`, which a test awaits after
 * leaving the gate. The screens are registered once, and each test then sets its own root.
 */
import {NAVIGATION_ROOTS} from '@dfs/constants/navigationRoots'
import {NAVIGATION_SCREENS} from '@dfs/constants/screens'
import {openModalV2} from '@dfs/navigation/modals'
import {wrapComponents} from '@dfs/navigation/wrapComponents'
import {services} from '@dfs/services'
import {useRequestLocationPermission} from '@dfs/useCases/geolocation/useRequestLocationPermission'
import {loadTexts} from '@dfs/useCases/testing/loadTexts'
import {type AppPhase, appState} from '@platform/appState'
import {
  Navigation,
  type RegisteredComponent,
  useIsInSight,
} from '@platform/navigation'
import {Root} from '@platform/navigation/view/Root'
import {type PermissionResult, permissions} from '@platform/permissions'
import {Text} from '@platform/primitives'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {LocationAccessDenied} from './LocationAccessDenied'
import {LocationRequired} from './LocationRequired'
import {WheelsDenied} from './WheelsDenied'

const {LOCATION} = NAVIGATION_SCREENS

const register = (name: string, screen: RegisteredComponent) =>
  Navigation.registerComponent(name, () => screen, wrapComponents)
for (const gate of [LocationRequired, LocationAccessDenied, WheelsDenied]) {
  register(gate.screenName, gate)
}

/**
 * Holds the promise unawaited, since it stays pending while the gate is open.
 */
let asked: Promise<unknown>

register('deposit', function Deposit() {
  const {checkAndRequestPermission} = useRequestLocationPermission()
  const deposit = () => {
    asked = checkAndRequestPermission({showDeniedModal: true})
  }
  return <Text onPress={deposit}>deposit</Text>
})
// Its text tells a lobby on show from one that lies behind another tab or a modal.
register('lobby', function Lobby() {
  return <Text>{useIsInSight() ? 'picks' : 'hidden'}</Text>
})

const stack = (id: string, name: 'deposit' | 'lobby') => ({
  stack: {children: [{id, name}]},
})
/**
 * Works inside `act`, then waits for one timer turn, so that promises already due and the renders
 * they cause are through before the next step.
 */
const settle = (work: () => unknown = () => {}) =>
  act(async () => {
    await work()
    await new Promise(resolve => setTimeout(resolve))
  })
const press = (name: string) =>
  settle(() => fireEvent.press(screen.getByText(name)))

let goTo: (phase: AppPhase) => void

beforeEach(async () => {
  await loadTexts()
  jest
    .spyOn(services.configService, 'getCurrentConfig')
    .mockReturnValue({defaults: {}} as never)
  // The spy still calls through. `calls` is the live array, so listeners that register after this
  // line are reached as well; the spy has to be in place before `render`, or those added on
  // mounting would be missed.
  const listeners = jest.spyOn(appState, 'onChange').mock.calls
  goTo = phase => {
    for (const [listener] of listeners) listener(phase)
  }
  render(<Root />)
  await settle(() => Navigation.setRoot(stack('deposit', 'deposit')))
  await screen.findByText('deposit')
})
// Keeps one test's permission answers out of the next.
afterEach(() => jest.restoreAllMocks())

const allow = (answer: PermissionResult) =>
  jest.spyOn(permissions, 'check').mockResolvedValue(answer)

// Each row has a way to leave the gate and the answer it should give. The system's request is
// mocked as 'granted' in all three, so a 'denied' shows that its result wasn't used.
test.each<[string, () => unknown, PermissionResult]>([
  ['allowing', () => press('ALLOW'), 'granted'],
  ['declining', () => press('NO THANKS'), 'denied'],
  [
    'the cross',
    () => settle(() => fireEvent.press(screen.getByLabelText('Close'))),
    'denied',
  ],
])('%s answers whoever asked, and the gate goes', async (_, leave, answer) => {
  // A check of 'denied' leads to the gate that can still ask; the 'blocked' of the next test leads
  // to the one for the settings.
  allow('denied')
  jest.spyOn(permissions, 'request').mockResolvedValue('granted')
  await press('deposit')
  await leave()
  expect(await asked).toBe(answer)
  expect(screen.queryByText('Allow Location Access')).toBeNull()
})

test('the gate to the settings closes once the player comes back with the right', async () => {
  allow('blocked')
  await press('deposit')
  const gate = 'Grant Location Access'
  const visitSettings = () =>
    settle(() => {
      goTo('background')
      goTo('active')
    })
  await visitSettings()
  // Nothing has changed in the settings yet, so the gate must neither close nor open a second
  // time.
  expect(screen.getAllByText(gate)).toHaveLength(1)
  allow('granted')
  await visitSettings()
  expect(screen.queryByText(gate)).toBeNull()
})

test('a refused wheel leads to the picks without one, not out of the fantasy games', async () => {
  const {LOBBY, MORE_GAMES} = NAVIGATION_ROOTS
  await settle(() =>
    Navigation.showModal({
      bottomTabs: {
        children: [stack(LOBBY, 'lobby'), stack(MORE_GAMES, 'deposit')],
      },
    }),
  )
  // Brings the second tab forward, so the lobby starts out of sight and the button has to switch
  // tabs to show it.
  await settle(() =>
    Navigation.mergeOptions(MORE_GAMES, {bottomTabs: {currentTabIndex: 1}}),
  )
  await settle(() => openModalV2({screen: LOCATION.WHEELS_DENIED}))
  expect(screen.queryByText('picks')).toBeNull()
  await press("PLAY PICK 'EM: TOSS-UPS")
  // Outlasts the 250 ms that pass before the modals are dismissed; `settle` alone would be too
  // short.
  await act(() => new Promise(resolve => setTimeout(resolve, 300)))
  // The tabs were opened as a modal themselves, so seeing the picks also proves that they weren't
  // dismissed along with the gate.
  expect(screen.getByText('picks')).toBeOnTheScreen()
  expect(screen.queryByText('Rondel Is Unavailable')).toBeNull()
})
