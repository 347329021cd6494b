/*
 * Checks that a text field blurs itself on unmount only if it has the focus.
 */
import {render} from '@testing-library/react-native'
import {createRef} from 'react'
import {TextInput, type TextInputElement} from '.'

test.each([
  ['takes its keyboard along', true, 1],
  ['leaves the one of another field', false, 0],
])('a field that goes %s', (_, isFocused, blurs) => {
  const ref = createRef<TextInputElement>()
  const {unmount} = render(<TextInput ref={ref} />)
  const field = ref.current as TextInputElement
  jest.spyOn(field, 'isFocused').mockReturnValue(isFocused)
  // Cleared so that calls from an earlier row or from mounting don't count.
  const blur = jest.spyOn(field, 'blur').mockClear()
  unmount()
  expect(blur).toHaveBeenCalledTimes(blurs)
})
