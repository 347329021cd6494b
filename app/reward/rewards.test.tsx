/*
 * Runs useRewards with a mocked fetch to check its two ways of reading: the pull with its pause,
 * and the read that depends on focus. The first test leaves the screen out of focus, so it counts
 * pulls alone.
 */
import {GolfStoreProvider} from '@app/store'
import {fetchRewards} from '@app/store/thunks/sponsors'
import {readMissed} from '@platform/reads'
import {act, renderHook} from '@testing-library/react-native'
import {useRewards} from './useRewards'

jest.mock('@app/config/useConfig', () => {
  const config = {defaults: {urls: {clientBackend: 'https://back.test'}}}
  return {useConfig: () => config}
})
jest.mock('@app/store/thunks/sponsors')
jest.mock('@react-navigation/native', () => ({useIsFocused: () => mockIsSeen}))
/**
 * Jest lifts the mocks above the imports and lets them use an outer variable whose name begins
 * with "mock". It is read at each render, so a test can still change it.
 */
let mockIsSeen = false

test('pulls are two minutes apart, unless the last one has failed', async () => {
  jest.useFakeTimers()
  const {result} = renderHook(useRewards, {wrapper: GolfStoreProvider})
  const good = async () => {}
  const bad = async () => {
    throw new Error('offline')
  }
  const fetches: number[] = []
  // In seconds: 1119 is 119 after the first pull and is skipped, 1120 is exactly 120 after it and
  // goes through. That one fails, so 1121 needn't wait.
  for (const [seconds, answer] of [
    [1000, good],
    [1119, good],
    [1120, bad],
    [1121, good],
  ] as const) {
    jest.setSystemTime(seconds * 1000)
    jest.mocked(fetchRewards).mockReset().mockReturnValue(answer)
    await act(result.current.refreshAds)
    fetches.push(jest.mocked(fetchRewards).mock.calls.length)
  }
  expect(fetches).toEqual([1, 0, 1, 1])
  expect(result.current.isRefreshing).toBe(false)
  jest.useRealTimers()
})

test('who comes back to the offers sees the newest', async () => {
  mockIsSeen = true
  const read = jest.fn(async () => {})
  jest.mocked(fetchRewards).mockReturnValue(read)
  renderHook(useRewards, {wrapper: GolfStoreProvider})
  await act(() => readMissed('golf'))
  // In focus from the start, the hook reads once on mounting; readMissed brings the second read.
  expect(read).toHaveBeenCalledTimes(2)
})
