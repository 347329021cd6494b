import {fireEvent, render, screen} from '@testing-library/react-native'
import {PhoneInput} from './PhoneInput'

test('shows the number in its form and reports the digits', () => {
  const onChangeText = jest.fn()
  render(<PhoneInput placeholder="Phone" onChangeText={onChangeText} />)
  const field = screen.getByPlaceholderText('Phone')

  fireEvent.changeText(field, '8')
  expect(onChangeText).toHaveBeenLastCalledWith('8')
  fireEvent.changeText(field, '(800) x555-01991')
  expect(onChangeText).toHaveBeenLastCalledWith('8005550199')
  expect(field.props.value).toBe('(800) 555-0199')
})

test('shows a stored number', () => {
  render(<PhoneInput placeholder="Phone" value="8005550199" />)
  expect(screen.getByDisplayValue('(800) 555-0199')).toBeTruthy()
})
