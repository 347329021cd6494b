/*
 * Covers the popup's presses on the rendered component, and the choice of the back button and the
 * table's splitting as plain functions. The first needs fake timers, because the popup ignores
 * early presses and calls `dismissOverlay` only at the end of its fade.
 */
import type {PopupOptions} from '@dfs/setup/hostTypes'
import {Library} from '@dfs/useCases/renderUseCase'
import {Navigation} from '@platform/navigation'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Popup} from './Popup'
import {splitTable} from './splitTable'
import {wayOut} from './wayOut'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const draw = (options: PopupOptions) =>
  render(
    <Library>
      <Popup {...options} />
    </Library>,
  )

test('only the first press counts, and the popup leaves once it has faded', () => {
  const dismiss = jest.spyOn(Navigation, 'dismissOverlay').mockResolvedValue()
  const remove = jest.fn()
  const keep = jest.fn()
  draw({
    title: 'Remove card?',
    buttons: [
      {type: 'primary', text: 'Remove', onPress: remove},
      {type: 'secondary', text: 'Keep', onPress: keep},
    ],
  })

  // Meant for what stood there before.
  act(() => jest.advanceTimersByTime(490))
  // At 490 ms the buttons still have `pointerEvents: 'none'`, so this press must be lost; 10 ms
  // later they take presses.
  fireEvent.press(screen.getByText('Keep'))
  act(() => jest.advanceTimersByTime(10))
  fireEvent.press(screen.getByText('Remove'))
  fireEvent.press(screen.getByText('Remove'))
  fireEvent.press(screen.getByText('Keep'))
  expect(remove).toHaveBeenCalledTimes(1)
  expect(keep).not.toHaveBeenCalled()
  expect(dismiss).not.toHaveBeenCalled()

  // Outlasts the 300 ms fade, whose end calls `dismissOverlay`.
  act(() => jest.advanceTimersByTime(400))
  expect(dismiss).toHaveBeenCalledTimes(1)
})

const only = {text: 'OK'}
const onOnly = {text: 'OK', type: 'primary', onPress: jest.fn()} as const
const stay = {text: 'Stay', type: 'secondary', onPress: jest.fn()} as const

// `toBe` compares identity, so the very button object must come back. A button without `onPress`
// wins first; failing that, the only one that isn't primary does, provided there are at least two
// buttons.
test.each([
  ['what only closes', [onOnly, only], only],
  ['the one that is set apart', [stay, onOnly, onOnly], stay],
  ['nothing that leads on alone', [onOnly], undefined],
  ['nothing among equals', [stay, stay], undefined],
])('going back presses %s', (_, buttons, pressed) => {
  expect(wayOut(buttons)).toBe(pressed)
})

// A third cell is dropped, a missing one becomes empty, and the line break at the end yields a
// last row of two empty cells.
test('a table is split by lines and tabs', () => {
  expect(splitTable('STAT\tPOINTS\na\tb\tc\nalone\n')).toEqual([
    ['STAT', 'POINTS'],
    ['a', 'b'],
    ['alone', ''],
    ['', ''],
  ])
})
