/*
 * Runs the location check against the local backend and boils each check down to one flat list:
 * the outcome first, then the screens, alerts and callbacks in the order they came. The helper
 * replaces the two ways of showing something to the player, so a test can compare the whole effect
 * of a check with a single array. What was asked of the location vendor is read separately from
 * the desk's recorded calls. Permission counts as granted unless a test overrides it, and the
 * spies are taken off after each test.
 */
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {resetAllStateAction, store} from '@dfs/store'
import {type PermissionResult, permissions} from '@platform/permissions'
import {desk} from '@platform/recorder'
import {act, waitFor} from '@testing-library/react-native'
import {renderUseCase} from '../renderUseCase'
import {withLocalBackend} from '../testing/localBackend'
import {useXpoint} from './useXpoint'

const server = withLocalBackend()
const setup = LibrarySetup.getInstance()

/** What a check led to: its outcome, the callbacks and the screens. */
async function check(
  silent = false,
  during: () => unknown = () => {},
): Promise<string[]> {
  // Modals, alerts and callbacks write into this same list, so their order relative to each other
  // is tested too.
  const seen: string[] = []
  jest.spyOn(setup, 'openModalV2').mockImplementation(({screen, props}) => {
    seen.push(screen)
    const {resolve} = (props ?? {}) as {resolve?: (answer: string) => void}
    // The permission screen hands over a resolve and the check waits for it; without this answer
    // the check would hang. The screen for a denied place passes no props, so nothing is called
    // there.
    resolve?.('denied')
  })
  jest
    .spyOn(setup, 'showNagAlert')
    .mockImplementation(({errorCode}) => seen.push(String(errorCode)))
  // Drawn anew for each check, so what carries over from one check to the next lives in the store
  // and not in the hook.
  const {result} = renderUseCase(useXpoint)
  const ended = await act(async () => {
    const checking = result.current.xpointCheck({
      silent,
      onSuccess: ({xpointResult}) => seen.push(`go ${xpointResult.status}`),
      onError: () => seen.push('stop'),
    })
    // By now the check has noted who the player is and waits for the permission, so a change made
    // here happens in the middle of it.
    during()
    return checking
  })
  expect(result.current.isLoading).toBe(false)
  return [ended.outcome, ...seen]
}

/**
 * Spying again replaces the earlier answer, so a test may call this after beforeEach has granted
 * the permission.
 */
const allow = (permission: PermissionResult) =>
  jest.spyOn(permissions, 'check').mockResolvedValue(permission)
const told = () =>
  desk.calls
    .filter(({vendor}) => vendor === 'xpoint')
    .map(({operation}) => operation)

beforeEach(() => allow('granted'))
afterEach(() => jest.restoreAllMocks())

test('an allowed place lets the player go on and is saved once', async () => {
  await server.signIn('rookie')
  expect(await check()).toEqual(['allowed', 'go ALLOWED'])
  const {xpointToken} = store.getState().ui
  expect(xpointToken).toBeTruthy()
  // The check starts the saving without waiting for it, so the flag may turn true only after the
  // check has ended.
  await waitFor(() =>
    expect(store.getState().settings.savedXpointLocation).toBe(true),
  )
  // The second check finds the vendor prepared and the place saved: it adds one liteCheck to the
  // four calls of the first, and no second request for the initial location.
  await check(true)
  expect(told()).toEqual([
    'setSafetyNetKey',
    'prepare',
    'login',
    'liteCheck',
    'liteCheck',
  ])
  expect(server.asked('*/initial-location')).toHaveLength(1)
})

// The preparation done for a visitor must not count for the player who signs in next: a second
// login with player-1 has to appear, and both liteChecks carry isExpired: true.
test('who signs in after a visitor’s check is checked for themselves', async () => {
  await check(true)
  await server.signIn()
  await check(true)
  // Returning a list of one or none filters and maps in one pass.
  const checked = desk.calls.flatMap(({operation, details}) =>
    operation === 'login' || operation === 'liteCheck' ? [details] : [],
  )
  expect(checked).toEqual([
    expect.anything(),
    {isExpired: true},
    expect.objectContaining({userId: 'player-1'}),
    {isExpired: true},
  ])
})

test('a place that the server knows already counts as saved', async () => {
  await server.signIn()
  await check()
  await waitFor(() =>
    expect(store.getState().settings.savedXpointLocation).toBe(true),
  )
})

const DENIED = '@location/deniedLocation'
const ASK = '@location/requestLocation'
const CLOSED = '@location/locationAccessDenied'
/**
 * An error code and not a screen; it gets into the list through the alert.
 */
const UNKNOWN = 'localErrors.unableToGeolocate'

// Columns are the permission, the vendor's status, silent, and the expected list. In the fifth row
// the permission is denied, so the asking screen opens, the helper answers "denied" and onError
// adds "stop"; the vendor's ALLOWED is never reached. A silent "denied" place calls no callback,
// whereas a silent "notPermitted" still calls onError.
test.each<[PermissionResult, string, boolean, string[]]>([
  ['granted', 'DENIED', false, ['denied', DENIED, 'stop']],
  ['granted', 'DENIED', true, ['denied']],
  ['granted', 'WAITING', false, ['undecided', UNKNOWN]],
  ['granted', 'IDLE', true, ['undecided']],
  ['denied', 'ALLOWED', false, ['notPermitted', ASK, 'stop']],
  ['denied', 'ALLOWED', true, ['notPermitted', 'stop']],
  ['blocked', 'ALLOWED', false, ['notPermitted', CLOSED, 'stop']],
  ['blocked', 'ALLOWED', true, ['notPermitted', 'stop']],
])('%s and %s, silent: %s', async (permission, status, silent, end) => {
  await server.signIn()
  allow(permission)
  desk.answers['xpoint.status'] = status
  expect(await check(silent)).toEqual(end)
})

test('a check that breaks is told', async () => {
  await server.signIn()
  const xpoint = jest.requireActual('@platform/xpoint').xpoint
  jest.spyOn(xpoint, 'liteCheck').mockRejectedValue(new Error('no GPS'))
  expect(await check()).toEqual(['undecided', UNKNOWN])

  // This failure takes another path: the permission step catches it and returns false, which the
  // check then tells as undecided. The broken liteCheck above isn't reached any more.
  jest.spyOn(permissions, 'check').mockRejectedValue(new Error('no answer'))
  expect(await check()).toEqual(['undecided', UNKNOWN])
})

test('a tester isn’t checked, and a player who has left goes nowhere', async () => {
  await server.signIn()
  const leave = () => store.dispatch(resetAllStateAction())
  // The store is emptied while the permission is being looked up, so the check stops before it
  // turns to the vendor.
  expect(await check(false, leave)).toEqual(['undecided'])
  expect(store.getState().ui.xpointToken).toBe('')
  expect(told()).toEqual([])

  server.accounts.accounts.get('player-1')!.roles = ['internalTester']
  await server.signIn()
  // A tester passes with the fixed result whose status is DENIED, so the outcome and the status
  // differ here on purpose.
  expect(await check()).toEqual(['allowed', 'go DENIED'])
  expect(told()).toEqual([])
})
