/*
 * Tests the helpers of a screen: the header that follows a list, the height of the keyboard and
 * the mask for amounts. The header's arithmetic is run as a plain function, without any animation,
 * and the keyboard runs on fake timers so that its bursts can be timed exactly.
 */
import {type KeyboardMove, keyboard} from '@platform/keyboard'
import {applyMask} from '@platform/masks'
import {act, renderHook} from '@testing-library/react-native'
import Decimal from 'decimal.js'
import {headerPosition, type ScrollTrack} from './headerPosition'
import {useCurrencyInputMask} from './useCurrencyInputMask'
import {useHeaderHandler} from './useHeaderHandler'
import {useKeyboardHeight} from './useKeyboardHeight'

/** A header of 100 over a list of 1000 in a window of 400. */
function scroll(...offsets: number[]): number[] {
  // One track serves the whole series, because headerPosition writes the last offset and the
  // anchor into it.
  const track: ScrollTrack = {anchorOffset: 0, anchorPosition: 1}
  let position = 1
  return offsets.map(offset => {
    const place = {offset, contentHeight: 1000, visibleHeight: 400}
    position = headerPosition(track, position, place, 100)
    return Math.round(position * 100) / 100
  })
}

// In the second row the turn at 50 sets the anchor there with half the header shown. At 25 the
// list has moved a quarter of the header's height, so 0.5 + 0.5 × 0.25 = 0.625, rounded to 0.63.
// In the last row 650 lies beyond 1000 - 400 = 600, so the position is kept.
test.each([
  ['goes with the list', [0, 1, 51, 101, 300], [1, 1, 0.5, 0, 0]],
  ['comes back from where it was', [0, 1, 51, 50, 25], [1, 1, 0.5, 0.5, 0.63]],
  [
    'shows when the list is pulled past its top',
    [0, 1, 51, -5],
    [1, 1, 0.5, 1],
  ],
  ['shows when the list jumps to its top', [0, 1, 101, 0], [1, 1, 0, 1]],
  ['stays while the list bounces at its end', [0, 1, 101, 650], [1, 1, 0, 0]],
])('the header %s', (_, offsets, positions) => {
  expect(scroll(...offsets)).toEqual(positions)
})

test('a header that is shown already says so at once', () => {
  const {result} = renderHook(() => useHeaderHandler({defaultHeaderHeight: 76}))
  const callback = jest.fn()
  result.current.toggleHeader({visibility: true, callback})
  expect(callback).toHaveBeenCalledTimes(1)
  act(() => result.current.setHeaderHeight(90))
  // The new height of 90 and the fixed 32 of footer space.
  expect(result.current.scrollFooterStyle).toEqual({paddingBottom: 122})
})

test('the keyboard’s first move counts at once, a later burst by its last', () => {
  jest.useFakeTimers()
  const listeners = new Set<(move: KeyboardMove) => void>()
  jest.spyOn(keyboard, 'on').mockImplementation((_, listener) => {
    listeners.add(listener)
    return () => listeners.delete(listener)
  })
  const {result, unmount} = renderHook(useKeyboardHeight)
  const move = (height: number) =>
    act(() => {
      // The window is 800 high and each move starts from a top edge at 500. A height of 0 puts the
      // edge at 800, which is lower and so reads as hiding.
      const to = {screenY: 800 - height, height}
      const from = {screenY: 500, height: 300}
      // The hook gives both moments the same function, so the set holds one listener. It is picked
      // anew for each move because the hook subscribes again when the keyboard opens or closes.
      const [listener] = listeners
      listener?.({from, to})
    })
  move(300)
  expect(result.current).toBe(300)
  move(0)
  move(340)
  // Once open, the hook waits for 100 ms of quiet: the 0 is overtaken by the 340 and never shows.
  expect(result.current).toBe(300)
  act(() => jest.advanceTimersByTime(100))
  expect(result.current).toBe(340)
  move(0)
  act(() => jest.advanceTimersByTime(100))
  expect(result.current).toBe(0)
  unmount()
  expect(listeners.size).toBe(0)
  jest.useRealTimers()
})

test.each([
  [5, true, '$0.05'],
  [50, true, '$0.50'],
  [123456, true, '$1,234.56'],
  [500, false, '5.00'],
])('%d cents, dollar sign %s, read %s', (cents, showDollarSign, masked) => {
  const value = new Decimal(cents)
  const {result} = renderHook(() =>
    useCurrencyInputMask({value, showDollarSign}),
  )
  // The prefix supplies the missing zeros: 5 gets "$0.0" and 50 gets "$0.", while larger amounts
  // need only the sign.
  expect(applyMask({text: String(cents), mask: result.current}).masked).toBe(
    masked,
  )
})
