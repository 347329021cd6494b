/*
 * Moves a countdown's end under a fake clock: one second later, 3,600,000 - 1,000 ms are left,
 * which reads 00:59:59.
 */
import {act, render, screen} from '@testing-library/react-native'
import {CountdownTimer} from './CountdownTimer'

test('a moved end counts from the next second on', () => {
  jest.useFakeTimers({now: 0})
  const {rerender} = render(<CountdownTimer endDate={60_000} />)
  rerender(<CountdownTimer endDate={3_600_000} />)
  act(() => jest.advanceTimersByTime(1000))
  expect(screen.getByText('00:59:59')).toBeOnTheScreen()
  jest.useRealTimers()
})
