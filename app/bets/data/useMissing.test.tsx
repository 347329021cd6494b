import {act, renderHook} from '@testing-library/react-native'
import {useMissing} from './useMissing'

test('what a lost answer leaves missing is asked for again', async () => {
  jest.useFakeTimers()
  const ask = jest.fn(async () => {})
  ask.mockRejectedValueOnce(new Error('offline'))
  const {result, rerender} = renderHook(
    (missing: string[]) => useMissing(missing, ask),
    {initialProps: ['a', 'b']},
  )
  await act(() => jest.advanceTimersByTimeAsync(500))
  // What is there already need not wait any longer.
  expect(result.current).toMatchObject({isLoading: false, hasFailed: true})

  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(ask.mock.calls).toEqual([[['a', 'b']], [['a', 'b']]])
  expect(result.current).toMatchObject({isLoading: false, hasFailed: false})

  // An old failure says nothing of what comes next.
  rerender(['c'])
  expect(result.current).toMatchObject({isLoading: true, hasFailed: false})
  await act(() => jest.advanceTimersByTimeAsync(0))

  // Nor does an answer for others undo it.
  ask.mockRejectedValueOnce(new Error('offline'))
  rerender(['d'])
  await act(() => jest.advanceTimersByTimeAsync(0))
  rerender(['d', 'e'])
  await act(() => jest.advanceTimersByTimeAsync(0))
  expect(result.current).toMatchObject({isLoading: false, hasFailed: true})
  await act(() => jest.advanceTimersByTimeAsync(1000))
  jest.useRealTimers()
})
