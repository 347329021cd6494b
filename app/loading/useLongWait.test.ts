/*
 * Lets one wait run for twelve seconds, ends it and begins another, which has to start its count
 * afresh.
 */
import {act, renderHook} from '@testing-library/react-native'
import {useLongWait} from './useLongWait'

test('a wait that was long doesn’t shorten the next one', () => {
  jest.useFakeTimers()
  const {result, rerender} = renderHook(useLongWait, {initialProps: true})
  act(() => jest.advanceTimersByTime(12_000))
  expect(result.current.isTooLong).toBe(true)
  rerender(false)
  rerender(true)
  expect(result.current.isTooLong).toBe(false)
  jest.useRealTimers()
})
