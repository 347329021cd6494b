import {fireEvent, render, screen} from '@testing-library/react-native'
import {CodeInput} from './CodeInput'

test('a code may be pasted with blanks', () => {
  const change = jest.fn()
  render(
    <CodeInput
      accessibilityLabel="Code"
      value=""
      length={6}
      onChangeText={change}
    />,
  )
  const field = screen.getByLabelText('Code')
  // A longest length would cut the last digit before anybody sees the blank.
  expect(field.props.maxLength).toBeUndefined()
  fireEvent.changeText(field, ' 123 456 ')
  expect(change).toHaveBeenCalledWith('123456')
})
