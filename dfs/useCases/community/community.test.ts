/*
 * Tests the wait that untilRefresh works out and the first fetch of useFetchCommunity against a
 * local backend.
 */
import {untilRefresh} from '@dfs/community/untilRefresh'
import {store} from '@dfs/store'
import {waitFor} from '@testing-library/react-native'
import {renderUseCase} from '../renderUseCase'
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
  // A fixed clock makes the rest exact: refreshed 10 minutes ago with a pause of 15 leaves 5, and
  // a time 20 minutes ahead leaves 0, not 35.
  jest.spyOn(Date, 'now').mockReturnValue(1e12)
  const at = minutes && new Date(1e12 + minutes * MINUTE).toISOString()
  expect(untilRefresh(at || null, 15 * MINUTE)).toBe(rest * MINUTE)
  jest.restoreAllMocks()
})

test('the first screen fetches at once, and a failure waits for the next round', async () => {
  // Only the first request for wins fails, so the two requests counted at the end show that it
  // wasn't repeated straight away.
  server.backend.faults.add({path: '*/community/wins', status: 500, times: 1})
  const {result} = renderUseCase(useFetchCommunity)
  expect(result.current.finishedInitialLoading).toBe(false)
  await waitFor(() => expect(result.current.finishedInitialLoading).toBe(true))
  const {recentWinsEntries, recentSpinsEntries} = store.getState().community
  expect(recentWinsEntries).toBeUndefined()
  expect(recentSpinsEntries).toHaveLength(6)
  expect(server.asked('*/community/*')).toHaveLength(2)
})
