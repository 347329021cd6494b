/*
 * Opens the selector by its visible text, picks an item and checks that the whole item is handed
 * over; a disabled one must not open.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {BaseSelector} from './BaseSelector'

// The translation gives back its key, so no texts need loading.
jest.mock('@services/i18n/useI18n', () => ({useI18n: () => ({t: String})}))

const leagues = {
  b: {id: 'b', name: 'Birdies'},
  // Players name their leagues, so this is no markup.
  a: {id: 'a', name: '**Aces**'},
}
const mapping = {label: 'name', value: 'id', key: 'id'} as const

test('the chosen item is handed over and the list closes', () => {
  const onSelectItem = jest.fn()
  render(
    <BaseSelector
      items={leagues}
      selectedItem={leagues.b}
      mapping={mapping}
      forcedLabel="See More"
      onSelectItem={onSelectItem}
    />,
  )
  expect(screen.queryByText('**Aces**')).toBeNull()

  fireEvent.press(screen.getByText('See More'))
  // Without an accessibility label, the list is named after the text shown on the button.
  expect(screen.getByLabelText('See More')).toBeTruthy()
  expect(screen.getByRole('radio', {checked: true})).toHaveTextContent(
    'Birdies',
  )
  fireEvent.press(screen.getByText('**Aces**'))

  expect(onSelectItem).toHaveBeenCalledWith(leagues.a)
  // The selector's own select handler does not close the list, so this depends on the list asking
  // for it.
  expect(screen.queryByText('**Aces**')).toBeNull()
})

test('a disabled selector stays closed', () => {
  render(
    <BaseSelector
      disabled
      items={leagues}
      mapping={mapping}
      forcedLabel="All"
    />,
  )

  fireEvent.press(screen.getByText('All'))

  expect(screen.queryByText('**Aces**')).toBeNull()
})
