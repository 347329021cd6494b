/*
 * Checks what a Backspace, a typed character and a paste make of the code's slots, without
 * rendering a box.
 */
import {afterBackspace, newDigit, pastedCode} from './codeSlots'

/**
 * The gap at place 2 lets one list serve for filled and empty boxes.
 */
const slots = ['1', '2', '', '4', '5', '6']

test.each([
  ['the first box', 0, ',2,,4,5,6', 0],
  ['a filled box', 1, '1,,,4,5,6', 1],
  ['an empty box', 2, '1,2,,4,5,6', 1],
  ['the last box', 5, '1,2,,4,5,', 4],
])('a backspace in %s', (_, place, left, focus) => {
  const after = afterBackspace(slots, place)
  expect(after.slots.join()).toBe(left)
  expect(after.focus).toBe(focus)
})

// The new digit may stand before or after the held one; "11" over "1" is the same digit typed
// again.
test.each([
  ['7', '', '7'],
  ['17', '1', '7'],
  ['71', '1', '7'],
  ['11', '1', '1'],
  ['x', '', undefined],
  ['', '1', undefined],
])('typing "%s" over "%s"', (typed, held, digit) => {
  expect(newDigit(typed, held)).toBe(digit)
})

// A held digit at either end of seven is dropped, which leaves six. Five or ten digits make no
// code.
test.each([
  ['123456', '', '123456'],
  ['Join with 123456.', '', '123456'],
  ['1123456', '1', '123456'],
  ['1234567', '7', '123456'],
  // The box's digit was marked.
  ['123456', '5', '123456'],
  ['123456', '1', '123456'],
  ['5551234567', '', undefined],
  ['12345', '', undefined],
])('pasting "%s" over "%s"', (typed, held, code) => {
  expect(pastedCode(typed, held)?.join('')).toBe(code)
})
