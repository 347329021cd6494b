/*
 * Runs the app's start through useBootstrap, with both device stores replaced by maps and fetch by
 * a function that each test can swap. The managers, the session and its followers are the real
 * ones and are shared by the tests, so the hooks around each test reset stores, cache and session.
 * The tests launch the hook, let reads or requests hang, fail or arrive late, and look at the
 * state that the hook reports.
 */
import {followSession} from '@app/session/followSession'
import {GolfStoreProvider, resetAllStateAction, store} from '@app/store'
import {setInvite} from '@app/store/slices/invite'
import {store as fantasyStore} from '@dfs/store'
import {appState} from '@platform/appState'
import {links} from '@platform/links'
import {readsClient} from '@platform/reads/client'
import {secureStore} from '@platform/secureStore'
import {session} from '@platform/session'
import {storage} from '@platform/storage'
import type {DeviceInfo} from '@services/device/DeviceInfoService'
import {PopupProvider, usePopupState} from '@services/popup/PopupProvider'
import {createManagers} from '@services/registry/createManagers'
import {notifyManager, QueryClientProvider} from '@tanstack/react-query'
import {act, renderHook, waitFor} from '@testing-library/react-native'
import type {ReactNode} from 'react'
import {useBootstrap} from './useBootstrap'

jest.mock('@platform/storage', () => ({storage: mockStore()}))
jest.mock('@platform/secureStore', () => ({secureStore: mockStore()}))

/**
 * A function declaration, because the mock factories run while the imports load, before a constant
 * of this module would have its value. Each factory makes a map of its own.
 */
function mockStore() {
  const kept = new Map<string, string>()
  return {
    kept,
    getItem: async (key: string) => kept.get(key) ?? null,
    setItem: async (key: string, text: string) => void kept.set(key, text),
    removeItem: async (key: string) => void kept.delete(key),
  }
}

type Kept = {kept: Map<string, string>}
const plain = (storage as unknown as Kept).kept
const secret = (secureStore as unknown as Kept).kept
const stored = () => JSON.stringify([...plain, ...secret])

/**
 * Both tokens carry this same text in the middle, so a search for it finds either of them wherever
 * it was left.
 */
const claims = btoa(JSON.stringify({uid: 'player-1'}))
const [accessToken, refreshToken] = [
  `access.${claims}.x`,
  `refresh.${claims}.x`,
]
const player = {userId: 'player-1', accessToken, refreshToken}

const managers = createManagers()
const {analyticsManager, networkingManager} = managers
followSession()
// Query results arrive outside of React's own events; act applies the updates they cause before
// the test goes on.
notifyManager.setNotifyFunction(notify => act(notify))

/** Answers each request for a configuration by the last part of its address. */
let configure: (id: string) => Promise<Response>
const usual = async (id: string) =>
  new Response(JSON.stringify({defaults: {urls: {api: `https://${id}.test`}}}))

beforeEach(() => {
  for (const kept of [plain, secret]) kept.clear()
  // Without this entry a launch counts as the device's first and signs the player out. The tests
  // of a first launch clear the map again.
  plain.set('pelto_tarnel_first_launch_app', 'false')
  readsClient.clear()
  networkingManager.baseURL = ''
  configure = usual
  jest.spyOn(analyticsManager, 'init').mockImplementation()
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async url =>
      configure(String(url).split('/').pop() ?? ''),
    )
})
// The mocks are restored last, so that fetch is still the fake one while the session ends.
afterEach(async () => {
  await act(() => session.end())
  store.dispatch(resetAllStateAction())
  jest.restoreAllMocks()
})

afterAll(() => analyticsManager.clearHeartbeat())

function launch(link?: string) {
  jest.spyOn(links, 'getInitialURL').mockImplementation(async () => {
    // Long enough for the usual configuration to arrive.
    await new Promise(resolve => setTimeout(resolve, 30))
    return link ?? null
  })
  return renderHook(() => ({...useBootstrap(), popup: usePopupState()}), {
    wrapper: ({children}: {children: ReactNode}) => (
      <GolfStoreProvider>
        <QueryClientProvider client={readsClient}>
          <PopupProvider>{children}</PopupProvider>
        </QueryClientProvider>
      </GolfStoreProvider>
    ),
  })
}

// The first of all: who is signed in is read once.
test('another try repeats a read that hangs', async () => {
  secret.set('session', JSON.stringify(player))
  const hanging = [storage, secureStore].map(store =>
    jest.spyOn(store, 'getItem').mockReturnValue(new Promise(() => {})),
  )
  const {result} = launch()
  await act(() => new Promise(resolve => setTimeout(resolve, 3100)))
  expect(result.current.isBootstrapped).toBe(false)
  // Restores these two only. Restoring all mocks would bring back the real fetch before the second
  // try.
  for (const read of hanging) read.mockRestore()
  act(() => result.current.retry())
  await waitFor(() => expect(result.current.isBootstrapped).toBe(true))
  expect(result.current.isSignedIn).toBe(true)
})

test('a signed-in player’s start', async () => {
  session.begin(player)
  const {result} = launch()
  expect(result.current.isBootstrapped).toBe(false)
  await waitFor(() => expect(result.current.isBootstrapped).toBe(true))
  expect(result.current).toMatchObject({isSignedIn: true, needsUpdate: false})
  expect(store.getState().ui.isSignedIn).toBe(true)
  // Without a link the request asks for the configuration named pelto.
  expect(networkingManager.baseURL).toBe('https://pelto.test')
  await expect(managers.userManager.getUserId()).resolves.toBe('player-1')
})

test('the gate opens only on the configuration that the launch link asks for', async () => {
  // Only the configuration from the link fails. The usual one would load, and the gate must not
  // open on it.
  configure = async id =>
    id === 'c1' ? new Response('', {status: 503}) : usual(id)
  const {result} = launch(
    'vaskpelto://steerablebuilds?configId=c1&email=me&password=hidden',
  )
  await waitFor(() => expect(result.current.hasFailed).toBe(true))
  expect(result.current).toMatchObject({
    isBootstrapped: false,
    popup: {content: {title: 'Steerable Builds'}},
  })

  configure = usual
  act(() => result.current.retry())
  await waitFor(() => expect(result.current.isBootstrapped).toBe(true))
  expect(result.current.hasFailed).toBe(false)
  expect(networkingManager.baseURL).toBe('https://c1.test')
  // The link held a password. What the reads have cached must not contain it, even after a retry.
  const cached = readsClient.getQueryCache().getAll()
  expect(JSON.stringify(cached.map(({state}) => state.data))).not.toMatch(
    'hidden',
  )
})

test('a device that doesn’t answer keeps nobody on the splash screen', async () => {
  jest.useFakeTimers()
  jest.spyOn(storage, 'getItem').mockReturnValue(new Promise(() => {}))
  const {result} = launch()
  await act(() => jest.advanceTimersByTimeAsync(14_000))
  expect(result.current.hasFailed).toBe(false)
  // Nothing has failed after 14 seconds, but at 15 the start gives up and offers another try.
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(result.current).toMatchObject({hasFailed: true, isRetrying: false})
  jest.useRealTimers()
})

test('a good answer opens the app, however late it comes', async () => {
  let answerFirst = (_: Response) => {}
  configure = () =>
    new Promise(resolve => {
      // Holds the first request open, so that the test can answer it after the second one has
      // failed.
      answerFirst = resolve
    })
  const {result} = launch()
  // The first request must be out before configure is swapped, or it would get the 502 too.
  await waitFor(() => expect(fetch).toHaveBeenCalledTimes(1))
  configure = async () => new Response('<html>', {status: 502})
  act(() => result.current.retry())
  await waitFor(() => expect(result.current.hasFailed).toBe(true))
  answerFirst(await usual('pelto'))
  await waitFor(() => expect(result.current.isBootstrapped).toBe(true))
})

test('a running app learns on return that it is too old', async () => {
  const info = {appVersion: '1.5', appBuildNumber: '120'}
  jest
    .spyOn(managers.deviceInfoManager, 'getDeviceInfo')
    .mockResolvedValue(info as DeviceInfo)
  const away = jest.spyOn(appState, 'onReturn')
  const {result} = launch()
  await waitFor(() => expect(result.current.isBootstrapped).toBe(true))
  expect(result.current.needsUpdate).toBe(false)
  // A minimum for each system makes the result independent of the one the tests run as: build 120
  // is below a million.
  const minimumVersions = {platformSpecific: {ios: 1e6, android: 1e6, web: 1e6}}
  configure = async () => {
    const urls = {api: 'https://pelto.test'}
    return new Response(JSON.stringify({defaults: {urls, minimumVersions}}))
  }
  // Calls the listener that was registered last, as a return to the app would.
  act(() => away.mock.lastCall?.[0]())
  await waitFor(() => expect(result.current.needsUpdate).toBe(true))
})

test('nobody waits for the published texts', async () => {
  jest
    .spyOn(managers.i18nManager, 'initI18n')
    .mockReturnValue(new Promise(() => {}))
  const {result} = launch()
  await waitFor(() => expect(result.current.isBootstrapped).toBe(true))
})

test('the first launch on a device signs out once, the next one doesn’t', async () => {
  plain.clear()
  // The spy still calls the real method, so the session does end and the calls are merely counted.
  const logOut = jest.spyOn(session, 'end')
  const first = launch()
  await waitFor(() => expect(first.result.current.isBootstrapped).toBe(true))
  first.unmount()
  // The map isn't cleared in between: the second launch finds what the first one has noted.
  const second = launch()
  await waitFor(() => expect(second.result.current.isBootstrapped).toBe(true))
  expect(logOut).toHaveBeenCalledTimes(1)
})

test('an invite that leads to the first launch outlives its sign-out', async () => {
  plain.clear()
  // A phone keeps its secrets when the app is deleted.
  session.begin(player)
  const {result} = launch()
  await waitFor(() => expect(result.current.isBootstrapped).toBe(true))
  expect(result.current.isSignedIn).toBe(false)
  // The first screen hears of the link.
  act(() => void store.dispatch(setInvite({inviteId: 'i1'})))
  // Leaves time for a sign-out that comes too late. It would reset the golf store and take the
  // invite along, since a player who logs out keeps none.
  await act(() => new Promise(resolve => setTimeout(resolve, 300)))
  expect(store.getState().invite.inviteId).toBe('i1')
})

test('a first launch that can’t be noted signs out once as well', async () => {
  plain.clear()
  const logOut = jest.spyOn(session, 'end')
  // The note of the first launch never reaches the map, so within this run something other than
  // storage must prevent a second sign-out.
  jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('disk full'))
  const {result} = launch()
  await waitFor(() => expect(result.current.isBootstrapped).toBe(true))
  expect(logOut).toHaveBeenCalledTimes(1)
})

test('a device that ran a build of another back-end starts afresh', async () => {
  // The build belongs to production unless its environment variable says otherwise, so qa1 counts
  // as another back-end.
  plain.set('pelto_tarnel_last_env_used', 'qa1')
  session.begin(player)
  const {result} = launch()
  await waitFor(() => expect(result.current.isBootstrapped).toBe(true))
  await waitFor(() => expect(result.current.isSignedIn).toBe(false))
  expect(plain.get('pelto_tarnel_last_env_used')).toBe('production')
})

test('signing out leaves no token anywhere, even where nothing can be deleted', async () => {
  session.begin(player)
  const {result} = launch()
  await waitFor(() => expect(result.current.isSignedIn).toBe(true))
  // Waits until the tokens have really been written; otherwise the search after the sign-out could
  // succeed without anything having been removed.
  await waitFor(() => expect(stored()).toMatch(claims))
  for (const store of [storage, secureStore]) {
    // With each deletion failing, the tokens can only go by being overwritten.
    jest.spyOn(store, 'removeItem').mockRejectedValue(new Error('disk'))
  }
  await act(() => session.end())
  expect(result.current.isSignedIn).toBe(false)
  await waitFor(() => expect(stored()).not.toMatch(claims))
  // The saved copies are not enough: neither Redux store may hold a token in memory either.
  expect(
    JSON.stringify([store, fantasyStore].map(s => s.getState())),
  ).not.toMatch(claims)
})
