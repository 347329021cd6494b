/*
 * Plays a touch on `PlaceButton` with fake timers while its odds change, and checks that nothing
 * is placed until the new odds have stood for a while.
 */
import {Library} from '@dfs/useCases/renderUseCase'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {PlaceButton} from './PlaceButton'

jest.mock('@platform/navigation', () => ({
  ...jest.requireActual('@platform/navigation'),
  // There is no navigator here, so the button is simply told that it can be seen.
  useIsInSight: () => true,
}))
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('odds that fall under the finger are not taken', () => {
  const place = jest.fn()
  const offer = (multiple: number) => (
    <PlaceButton
      isBusy={false}
      isWaiting={false}
      fee={{isUsedUp: false, cuts: 0}}
      canPlace
      odds={multiple}
      text="place"
      onPress={place}
    />
  )
  const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms))
  const button = () => screen.getByRole('button')
  const {rerender} = render(offer(3.47), {wrapper: Library})
  pass(500)
  const touch = {nativeEvent: {}, currentTarget: 1, persist() {}}
  // Touch and release are sent separately, because the odds have to change between them.
  act(() => button().props.onResponderGrant(touch))
  pass(100)
  rerender(offer(2.32))
  act(() => button().props.onResponderRelease(touch))
  // Just 140 ms after the change the odds still count as unsettled, so this second press is
  // refused too.
  pass(140)
  fireEvent.press(button())
  expect(place).not.toHaveBeenCalled()
  pass(500)
  fireEvent.press(button())
  expect(place).toHaveBeenCalledTimes(1)
})
