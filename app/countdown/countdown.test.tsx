/*
 * Checks the clock text at its unit boundaries, then the component under fake timers, where the
 * clock moves only as far as a test advances it.
 */
import {act, render} from '@testing-library/react-native'
import {CountdownText} from './CountdownText'
import {clockText} from './clockText'

test.each([
  [0, '00:00:00'],
  [90_000, '00:01:30'],
  [((2 * 60 + 3) * 60 + 9.7) * 1000, '02:03:09'],
  [86_399_999, '23:59:59'],
  [86_400_000, '1 day 0:00:00'],
  [3 * 86_400_000 + 40_000, '3 days 0:00:40'],
])('%s ms are shown as %s', (remaining, text) => {
  expect(clockText(remaining)).toBe(text)
})

describe('a countdown', () => {
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())

  const inSeconds = (seconds: number) =>
    new Date(Date.now() + seconds * 1000).toISOString()
  // Advancing inside `act` lets React apply the updates that the timers cause before the next
  // check reads the screen.
  const pass = (seconds: number) =>
    act(() => jest.advanceTimersByTimeAsync(seconds * 1000))

  test('runs down and tells its end once', async () => {
    const onEnd = jest.fn()
    const screen = render(
      <CountdownText endDate={inSeconds(90)} onEnd={onEnd} />,
    )
    screen.getByText('00:01:30')
    await pass(1)
    screen.getByText('00:01:29')
    await pass(89)
    // After 1 + 89 seconds the remaining time is exactly 0, and the component takes only a
    // negative total as the end.
    expect(onEnd).not.toHaveBeenCalled()
    await pass(5)
    screen.getByText('00:00:00')
    expect(onEnd).toHaveBeenCalledTimes(1)
  })

  // The total is already -1000 at the first render, so the first effect reports the end; the three
  // seconds after it must not repeat the call.
  test('that is already over tells so at once', async () => {
    const onEnd = jest.fn()
    render(<CountdownText endDate={inSeconds(-1)} onEnd={onEnd} />)
    await pass(3)
    expect(onEnd).toHaveBeenCalledTimes(1)
  })
})
