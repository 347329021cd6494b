/*
 * Checks PhoneInput by what it reports and what it shows, for typed text, for a country code and
 * for a stored value.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {PhoneInput} from './PhoneInput'

test('shows the number in its form and reports the digits', () => {
  const onChangeText = jest.fn()
  render(<PhoneInput placeholder="Phone" onChangeText={onChangeText} />)
  const field = screen.getByPlaceholderText('Phone')

  fireEvent.changeText(field, '8')
  expect(onChangeText).toHaveBeenLastCalledWith('8')
  // The letter and signs fall out and leave 80055501991. That is eleven digits without a leading
  // 1, so no country code is cut and the mask drops the last one.
  fireEvent.changeText(field, '(800) x555-01991')
  expect(onChangeText).toHaveBeenLastCalledWith('8005550199')
  expect(field.props.value).toBe('(800) 555-0199')
})

// Both texts hold 14125550177. The second is what the mask shows after ten digits, with the
// eleventh typed behind it.
test.each([
  ['filled in', '+1 412 555 0177'],
  ['typed to its last digit', '(141) 255-50177'],
])('a country code that is %s goes', (_, text) => {
  const onChangeText = jest.fn()
  render(<PhoneInput placeholder="Phone" onChangeText={onChangeText} />)
  fireEvent.changeText(screen.getByPlaceholderText('Phone'), text)
  expect(onChangeText).toHaveBeenLastCalledWith('4125550177')
})

test('shows a stored number', () => {
  render(<PhoneInput placeholder="Phone" value="8005550199" />)
  expect(screen.getByDisplayValue('(800) 555-0199')).toBeTruthy()
})
