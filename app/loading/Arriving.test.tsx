/*
 * Drives the waiting screen with fake time and a read that fails at each try, from the spinner to
 * the retry button and back.
 */
import {GolfSide} from '@app/live/testing/golfSide'
import {en} from '@app/strings'
import {useRead} from '@platform/reads/useRead'
import {texts} from '@platform/texts'
import {
  act,
  fireEvent,
  render,
  renderHook,
  screen,
} from '@testing-library/react-native'
import {Arriving} from './Arriving'

test('who has waited long may ask at once, and waits anew', async () => {
  jest.useFakeTimers()
  texts.load('golf', en)
  const ask = jest.fn().mockRejectedValue(new Error('The server is down'))
  renderHook(() => useRead({key: ['golf', 'leagues'], ask}))
  render(<Arriving />, {wrapper: GolfSide})
  await act(() => jest.advanceTimersByTimeAsync(12_000))
  // The read may have tried more than once by now, so the count so far is the baseline for the one
  // extra try.
  const tries = ask.mock.calls.length

  fireEvent.press(screen.getByText('Try again'))
  // Advancing by zero still lets pending promises and due timers run, without adding to the wait.
  await act(() => jest.advanceTimersByTimeAsync(0))
  expect(ask).toHaveBeenCalledTimes(tries + 1)
  expect(screen.getByLabelText('Loading')).toBeTruthy()
  jest.useRealTimers()
})
