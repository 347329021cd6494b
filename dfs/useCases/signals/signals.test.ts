/*
 * Tests the hooks that react to signals from outside: the app's phase, live events, the connection
 * and the end of an access token. Fake timers stand in for the clock throughout, and the app's
 * phase is changed by hand through `changePhase`, which holds the listener that subscribed last.
 * The store and the services are the real ones, with single methods replaced.
 */
import {services} from '@dfs/services'
import {LibrarySetup} from '@dfs/setup/LibrarySetup'
import {setTokens, store} from '@dfs/store'
import {type AppPhase, appState} from '@platform/appState'
import {sseEventEmitter} from '@platform/liveEvents/sseEventEmitter'
import {type Connection, network} from '@platform/network'
import {useRead} from '@platform/reads/useRead'
import {act} from '@testing-library/react-native'
import {renderUseCase} from '../renderUseCase'
import {refreshDelay} from './refreshDelay'
import {useAppState} from './useAppState'
import {useAutoRefreshToken} from './useAutoRefreshToken'
import {useMissedReads} from './useMissedReads'
import {useNetInfo} from './useNetInfo'
import {useSSEListener} from './useSSEListener'

const MINUTE = 60_000
const nothing = () => {}

let changePhase: (phase: AppPhase) => void = nothing

beforeEach(() => {
  // The clock is faked before each test, so tokens and timers made in it agree about the time.
  jest.useFakeTimers()
  jest.spyOn(appState, 'current').mockReturnValue('active')
  jest.spyOn(appState, 'onChange').mockImplementation(listener => {
    changePhase = listener
    return nothing
  })
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test('a screen hears of each leaving and each return', () => {
  const told: string[] = []
  renderUseCase(() =>
    useAppState({
      onReturnToForeground: () => told.push('back'),
      onBackground: () => told.push('away'),
    }),
  )
  for (const phase of ['inactive', 'active', 'background', 'active'] as const) {
    act(() => changePhase(phase))
  }
  // Going inactive tells nothing by itself, yet the return from it counts, hence the first 'back'
  // without an 'away'.
  expect(told).toEqual(['back', 'away', 'back'])
})

test('each live event reaches the newest handler, and none a screen that has gone', async () => {
  const told: string[] = []
  const {rerender, unmount} = renderUseCase(() => {
    // The number of events told when the handler was made. It is still 0 at the second drawing,
    // because both events are waiting.
    const drawing = told.length
    useSSEListener('contestUpdated', ({contestId}) =>
      told.push(`${contestId} ${drawing}`),
    )
  })
  const event = (contestId: string) =>
    sseEventEmitter.emit('contestUpdated', {contestId})
  event('a')
  event('b')
  // A handler made anew while the event waits doesn't lose it.
  rerender({})
  await jest.advanceTimersByTimeAsync(500)
  // Sorted because the test doesn't care which of the two waiting events arrives first.
  expect(told.sort()).toEqual(['a 0', 'b 0'])

  event('c')
  // Event c is still waiting when the screen goes, so it must be dropped and the count stays at
  // two.
  unmount()
  await jest.advanceTimersByTimeAsync(500)
  expect(told).toHaveLength(2)
})

test('a return, and live events that are heard again moments later, are read for once', async () => {
  const ask = jest.fn(async () => 'answer')
  renderUseCase(() => {
    useMissedReads()
    useRead({key: ['fantasy', 'shown'], ask})
  })
  const pass = (ms: number) =>
    act(() => jest.advanceTimersByTimeAsync(ms) as Promise<unknown>)
  await pass(0)
  // Math.random is pinned to its lower end for the return and close to its upper end for the
  // reopened stream, so the count can't depend on chance.
  const random = jest.spyOn(Math, 'random').mockReturnValue(0)
  act(() => changePhase('background'))
  act(() => changePhase('active'))
  await pass(300)
  random.mockReturnValue(0.99)
  sseEventEmitter.emit('reopened')
  await pass(10_000)
  // One call comes from the mount and one from the return and the reopening together.
  expect(ask).toHaveBeenCalledTimes(2)
})

test('the offline warning comes once and goes with the connection', async () => {
  let change: (connection: Connection) => void = nothing
  jest.spyOn(network, 'onChange').mockImplementation(listener => {
    change = listener
    return nothing
  })
  const warn = jest.spyOn(LibrarySetup.getInstance(), 'showNagAlert')
  // The dismissal fails on purpose: a warning that is already gone mustn't surface as an error.
  const dismissOverlay = jest.fn().mockRejectedValue(new Error('gone'))
  const {unmount} = renderUseCase(() => useNetInfo({dismissOverlay}))

  // A null means that the connection isn't known. It neither warns nor ends the warning, so the
  // second false isn't a new loss.
  for (const isConnected of [null, false, null, false]) change({isConnected})
  expect(warn).toHaveBeenCalledTimes(1)
  expect(dismissOverlay).not.toHaveBeenCalled()
  change({isConnected: true})
  await jest.advanceTimersByTimeAsync(0)
  expect(dismissOverlay.mock.calls).toEqual([['@nagAlerts/noConnection']])
  change({isConnected: false})
  // The connection came back in between, so this loss is a new one and warns again.
  expect(warn).toHaveBeenCalledTimes(2)
  // Nobody could close it once the screen has gone.
  unmount()
  expect(dismissOverlay).toHaveBeenCalledTimes(2)
})

/**
 * Only the middle part carries content. `exp` counts in seconds, hence the division of the
 * milliseconds by 1000.
 */
const token = (lifeMs: number) =>
  `h.${btoa(JSON.stringify({exp: (Date.now() + lifeMs) / 1000}))}.s`

// The head start of 5000 ms is taken off first: 60000 becomes 55000, while 4000 would become
// negative and is raised to 0. Forty days exceed the longest timer of 2 ** 31 - 1 ms, nearly 25
// days, and are cut to it. A payload without `exp` gives undefined.
test.each([
  ['an expired token', () => token(-1), 0],
  ['one about to expire', () => token(4000), 0],
  ['a good one', () => token(MINUTE), MINUTE - 5000],
  ['no token', () => '', 0],
  ['one that never expires', () => `h.${btoa('{}')}.s`, undefined],
  [
    'one that outlives every timer',
    () => token(40 * 24 * 60 * MINUTE),
    2 ** 31 - 1,
  ],
])('%s is renewed in time', (_, make, delay) => {
  // The token is made here and not in the table, so its end is counted from the faked clock that
  // refreshDelay also reads.
  expect(refreshDelay(make())).toBe(delay)
})

test('a token is renewed shortly before its end, again and again, while the app is in use', async () => {
  const signIn = () =>
    void store.dispatch(
      setTokens({accessToken: token(MINUTE), refreshToken: 'r'}),
    )
  signIn()
  const refresh = jest
    .spyOn(services.networkingService, 'blockingRefresh')
    .mockImplementation(async failure => {
      // Stores a fresh token of one minute, as a real renewal would, which gives the hook the next
      // end to plan for.
      signIn()
      return failure
    })
  const pass = (ms: number) =>
    act(() => jest.advanceTimersByTimeAsync(ms) as Promise<unknown>)
  renderUseCase(useAutoRefreshToken)
  // The token lasts 60 s and is due at 55 s: nothing at 54 s, the first renewal by 56 s. The new
  // one is due at 110 s, so the second falls within the next minute.
  await pass(MINUTE - 6000)
  expect(refresh).toHaveBeenCalledTimes(0)
  await pass(2000)
  expect(refresh).toHaveBeenCalledTimes(1)
  await pass(MINUTE)
  expect(refresh).toHaveBeenCalledTimes(2)

  act(() => changePhase('background'))
  // The third token falls due at 165 s, while the app is away, and must wait.
  await pass(2 * MINUTE)
  expect(refresh).toHaveBeenCalledTimes(2)
  act(() => changePhase('active'))
  // On the return the token has expired, so the delay is 0 and the renewal comes without any
  // further wait.
  await pass(0)
  expect(refresh).toHaveBeenCalledTimes(3)
})
