/*
 * Walks through the iPhone picker once: closed field, open sheet, a turn of the wheel, closed
 * again.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {Picker} from './index.ios'

test('an iPhone’s field shows the choice and opens the wheel', () => {
  const onChange = jest.fn()
  render(
    <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 0, left: 0}}>
      <Picker
        label="Month"
        options={[
          {label: 'Select', value: ''},
          {label: 'May', value: '5'},
        ]}
        value="5"
        onChange={onChange}
      />
    </SafeAreaInsetsContext>,
  )
  // Found while the sheet is closed, when the field alone bears this label.
  const field = screen.getByRole('combobox', {name: 'Month'})
  expect(screen.getByText('May')).toBeOnTheScreen()
  expect(screen.queryByText('Done')).toBeNull()

  fireEvent.press(field)
  // Field and wheel share the label "Month"; the wheel comes last in the tree.
  fireEvent(screen.getAllByLabelText('Month').at(-1)!, 'valueChange', '', 0)
  // The wheel also passes the row's index, so only the first argument is compared.
  expect(onChange.mock.lastCall?.[0]).toBe('')
  fireEvent.press(screen.getByText('Done'))
  expect(screen.queryByText('Done')).toBeNull()
})
