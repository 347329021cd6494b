/*
 * Plays a read that is refused after six seconds, on fake timers. It shows both halves of
 * useFetch: the caller gets an error after five seconds, and the refusal that follows still
 * reaches the failure reporter.
 */
import {reportFailuresTo} from '@platform/async/start'
import {sleep} from '@platform/async/timing'
import {act} from '@testing-library/react-native'
import {renderUseCase} from './renderUseCase'
import {useFetch} from './useFetch'

test('whoever waits long goes on, and a refusal that comes later is reported', async () => {
  jest.useFakeTimers()
  const report = jest.fn()
  reportFailuresTo(report)
  const refusal = Object.assign(new Error('Unknown'), {statusCode: 404})
  const ask = async () => {
    await sleep(6000)
    throw refusal
  }
  const {result} = renderUseCase(() =>
    useFetch(() => ({key: ['fantasy', 'balance'], ask})),
  )
  let outcome: unknown
  act(() => void result.current[0]().then(it => (outcome = it)))
  await act(() => jest.advanceTimersByTimeAsync(5000))
  expect(outcome).toEqual({error: expect.any(Error)})
  expect(report).not.toHaveBeenCalled()
  // 5000 + 1000 ms ends the sleep of 6000, so the read rejects here.
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(report).toHaveBeenCalledWith(refusal)
  jest.useRealTimers()
})
