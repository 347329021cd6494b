/*
 * Checks that `usePressGuard` goes by the times handed to it: with a limit of 250 ms, a gap of 100
 * is dropped and one of 400 acts.
 */
import {renderHook} from '@testing-library/react-native'
import {usePressGuard} from './usePressGuard'

test.each([
  ['a double tap acts once', 100, 1],
  ['presses that lay apart both act, however late they are handled', 400, 2],
])('%s', (_, second, times) => {
  const act = jest.fn()
  const once = renderHook(() => usePressGuard(250)).result.current
  once(act, 0)
  once(act, second)
  expect(act).toHaveBeenCalledTimes(times)
})
