/*
 * Tests the wait that untilRefresh works out, and how useFetchCommunity fetches, asks again after
 * a failure and goes on in a covered tab. The failure comes from a local backend in real time. The
 * last test replaces the service calls and moves fake timers by hand, with Tab running the hook
 * inside Covered.
 */
import {untilRefresh} from '@dfs/community/untilRefresh'
import {services} from '@dfs/services'
import {store} from '@dfs/store'
import {Covered} from '@platform/navigation/Covered'
import {act, render, waitFor} from '@testing-library/react-native'
import {Library, renderUseCase} from '../renderUseCase'
import {withLocalBackend} from '../testing/localBackend'
import {useFetchCommunity} from './useFetchCommunity'

const server = withLocalBackend()
const MINUTE = 60_000

test.each([
  ['never', undefined, 0],
  ['10 minutes ago', -10, 5],
  ['20 minutes ago', -20, 0],
  ['by a clock far ahead', 20, 0],
])('refreshed %s', (_, minutes, rest) => {
  jest.spyOn(Date, 'now').mockReturnValue(1e12)
  // In the first row minutes is undefined, which makes at undefined and the argument below null.
  const at = minutes && new Date(1e12 + minutes * MINUTE).toISOString()
  expect(untilRefresh(at || null, 15 * MINUTE)).toBe(rest * MINUTE)
  jest.restoreAllMocks()
})

test('the first screen fetches at once, and what got lost is asked for again', async () => {
  server.backend.faults.add({path: '*/community/wins', status: 500, times: 1})
  const {result} = renderUseCase(useFetchCommunity)
  expect(result.current.finishedInitialLoading).toBe(false)
  await waitFor(() => expect(result.current.finishedInitialLoading).toBe(true))
  const known = () => store.getState().community
  // The fault has struck once by now, while the spins got through; the wait below ends only when
  // wins have been fetched after all.
  expect(known().recentWinsEntries).toBeUndefined()
  expect(known().recentSpinsEntries).toHaveLength(6)
  await waitFor(() => expect(known().recentWinsEntries).toBeDefined())
})

const DAY = 24 * 60 * MINUTE
let today = Date.now()

function Tab() {
  useFetchCommunity()
  return null
}

// A pause of 0 is replaced by 15 minutes, and so is one of 30 days: its 2592000000 ms exceed the
// 2147483647 that a timer can hold.
test.each([
  ['as told', 5 * MINUTE, 5 * MINUTE],
  ['that makes no sense', 0, 15 * MINUTE],
  ['longer than a timer may be', 30 * DAY, 15 * MINUTE],
])(
  'others’ wins stay fresh while their tab is hidden, with a pause %s',
  async (_, told, pause) => {
    // A day on, a refresh time left by an earlier case is older than the longest pause used here.
    today += DAY
    jest.useFakeTimers({now: today})
    const {clientBackendService, configService} = services
    jest.spyOn(configService, 'getValue').mockReturnValue(told)
    jest.spyOn(clientBackendService, 'getRecentSpins').mockResolvedValue({})
    const ask = jest
      .spyOn(clientBackendService, 'getRecentWins')
      .mockResolvedValue({})
    const tab = (isCovered: boolean) => (
      <Library>
        <Covered isCovered={isCovered}>
          <Tab />
        </Covered>
      </Library>
    )
    const {rerender, unmount} = render(tab(false))
    const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
    // Lets the first fetch finish before the tab is covered.
    await pass(0)
    rerender(tab(true))
    await pass(pause - 1000)
    expect(ask).toHaveBeenCalledTimes(1)
    // This ends one second short of three pauses, so fetches come after one and after two pauses:
    // three calls with the first.
    await pass(2 * pause)
    expect(ask).toHaveBeenCalledTimes(3)
    unmount()
    await pass(2 * pause)
    expect(ask).toHaveBeenCalledTimes(3)
    jest.useRealTimers()
    jest.restoreAllMocks()
  },
)
