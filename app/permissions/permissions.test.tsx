/*
 * Tests which permission prompt is due, and what asking for the location leaves behind in the
 * store, the spinner and the back-end. The first part calls duePrompt with plain settings. The
 * rest renders the real hook over the real store, with the managers replaced, and looks at the
 * outcome of requestLocation.
 */
import {resetAllStateAction, store} from '@app/store'
import {resetSettings} from '@app/store/slices/settings'
import {type ManagerRegistry, managers} from '@services/registry/managers'
import {
  SpinnerProvider,
  useSpinnerState,
} from '@services/spinner/SpinnerProvider'
import {act, renderHook} from '@testing-library/react-native'
import type {ReactNode} from 'react'
import {duePrompt} from './duePrompt'
import {usePermissions} from './usePermissions'

/**
 * Jest moves jest.mock above the other code and lets its factory refer only to outside variables
 * whose names start with "mock". The function is read when useNavigation is called, by which time
 * it exists.
 */
const mockNavigate = jest.fn()
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({navigate: mockNavigate}),
}))

const DAY = 86_400_000
const answered = {
  notification: {hasSeenNotificationScreen: true},
  location: {hasSeenLocationScreen: true},
}
/**
 * A refusal the given number of days ago with a pause of 30 days: refused(29) is one day short,
 * refused(30) is just due. The time that passes before the test runs only adds to the pause.
 */
const refused = (days: number) => ({
  lastSeen: Date.now() - days * DAY,
  lastInterval: 30,
})

test.each([
  ['on the first run', {}, 'notification'],
  ['after the first answer', {notification: answered.notification}, 'location'],
  ['with both answered', answered, undefined],
  [
    'a day too early',
    {...answered, location: {hasSeenLocationScreen: true, ...refused(29)}},
    undefined,
  ],
  [
    'after the pause, even when access was given meanwhile',
    {...answered, location: {hasAllowedLocationAccess: true, ...refused(30)}},
    'location',
  ],
])('the prompt that is due %s', (_, settings, due) => {
  expect(duePrompt(settings)).toBe(due)
})

/**
 * The store and the managers are shared between tests, so both are set anew. This has to happen
 * before rendering, because usePermissions fetches its managers while it renders.
 */
function setUp(request: () => Promise<{granted: boolean; result: string}>) {
  store.dispatch(resetAllStateAction())
  store.dispatch(resetSettings())
  const graphQL = jest.fn(async () => ({}))
  const position = {latitude: 1, longitude: 2}
  managers.fill({
    configManager: {
      getCurrentConfig: () => ({
        defaults: {urls: {clientBackend: 'https://backend.test'}},
      }),
    },
    locationManager: {getCurrentPosition: async () => position},
    networkingManager: {graphQL},
    permissionsManager: {requestLocationPermission: request},
  } as unknown as ManagerRegistry)
  // The spinner's state is read beside the hook, under the same provider, so that a test can see
  // whether the app is left busy.
  const {result} = renderHook(
    () => ({...usePermissions(), isBusy: useSpinnerState().visible}),
    {
      wrapper: ({children}: {children: ReactNode}) => (
        <SpinnerProvider>{children}</SpinnerProvider>
      ),
    },
  )
  return {result, graphQL, position}
}

/**
 * A function, because the store replaces its state on a change and a value kept from before would
 * be out of date.
 */
const location = () => store.getState().settings.location

test('each refusal lengthens the pause, up to 90 days', async () => {
  const {result, graphQL} = setUp(async () => ({
    granted: false,
    result: 'unavailable',
  }))
  const pauses = []
  for (let time = 0; time < 4; time++) {
    await act(() => result.current.requestLocation())
    pauses.push(location()?.lastInterval)
  }
  // Each stored pause is the starting point of the next: 30 gives 60, 60 gives 90, and 90 stays.
  // The result 'unavailable' counts as a refusal like any other.
  expect(pauses).toEqual([30, 60, 90, 90])
  expect(location()?.hasSeenLocationScreen).toBe(true)
  // Without access the request ends before a position is fetched.
  expect(graphQL).not.toHaveBeenCalled()
})

test('with access the back-end learns the place', async () => {
  const {result, graphQL, position} = setUp(async () => ({
    granted: true,
    result: 'granted',
  }))
  await act(() => result.current.requestLocation())
  // lastSeen is still null because only a refusal sets it.
  expect(location()).toMatchObject({
    hasAllowedLocationAccess: true,
    hasSeenLocationScreen: true,
    lastSeen: null,
  })
  // Nobody awaits the sending, but graphQL is called before requestLocation resolves, so the call
  // can be checked straight away.
  expect(graphQL).toHaveBeenCalledWith(
    expect.objectContaining({
      url: 'https://backend.test',
      data: expect.objectContaining({variables: {coordinates: position}}),
    }),
  )
})

test('a request that fails records nothing and doesn’t keep the app busy', async () => {
  const {result} = setUp(async () => {
    throw new Error('no answer')
  })
  // The rejection is awaited inside act, so that the spinner's last update is applied before
  // isBusy is read.
  await act(() =>
    expect(result.current.requestLocation()).rejects.toThrow('no answer'),
  )
  expect(result.current.isBusy).toBe(false)
  // The answer is recorded after the request resolves, which here it never does.
  expect(location()?.hasSeenLocationScreen).toBe(false)
})
