/*
 * Checks the form through its provider and hook, then runs each validator over texts it must take
 * and must refuse. The first test reads `result.current` again after each change, because an
 * earlier state object is never altered.
 */
import {act, renderHook} from '@testing-library/react-native'
import {type FormAction, formReducer, initialState} from './form'
import {OnboardingProvider, useOnboardingContext} from './OnboardingProvider'
import * as validators from './validators'

test('screens fill one form, add fields to it and clear it', () => {
  const {result} = renderHook(useOnboardingContext, {
    wrapper: OnboardingProvider,
  })
  const {clearFields, handleInputChange, upsertField} = result.current
  act(() => {
    handleInputChange('age')('25')
    upsertField('code', 'c1')
  })
  expect(result.current.state).toEqual({...initialState, age: '25', code: 'c1'})
  // The setter is still the same function after two changes, so effects and memoized inputs may
  // depend on it.
  expect(result.current.upsertField).toBe(upsertField)

  act(clearFields)
  expect(result.current.state).toEqual(initialState)
  expect(() =>
    formReducer(initialState, {type: 'reset'} as unknown as FormAction),
  ).toThrow('Unhandled action type: reset')
})

// Each row holds a validator, the texts it takes and those it refuses. Some rows pin down
// leniency: `13/45/2020` passes as a date of birth because only its shape is tested.
test.each([
  [
    validators.validateEmail,
    [
      'a@b.co',
      'a.b-c_d@mail.b-c.info',
      'a@[10.0.0.1]',
      'a@b.co]',
      'ann+golf@example.com',
      'a@b.online',
    ],
    ['a@b.c', 'a b@c.com', 'a@b', '@b.co', 'a@b.co\n'],
  ],
  [validators.validatePassword, ['123456'], ['12345']],
  [
    validators.validateUsername,
    ['abc', 'Birdie_12345678'],
    ['ab', 'Birdie_123456789', 'bir-die', 'bïrdie'],
  ],
  [
    validators.validateZipCode,
    ['90210', '90210-1234'],
    ['9021', '90210-123', '902101'],
  ],
  [validators.validateFirstName, ['Mary Ann', ' '], ["O'Neil"]],
  [validators.validateAddress, ['1 Main St', ' 1'], ['  ', '\n1 Main St']],
  [
    validators.validateCity,
    ['New York', 'Winston-Salem'],
    ['New  York', 'St. Paul', 'Paris '],
  ],
  [validators.validateState, [' ', 'TX'], []],
  [validators.validateSSNLast4, ['1234'], ['123', '12345']],
  [validators.validateDOB, ['13/45/2020'], ['1/4/2020']],
])('%p takes %j and refuses %j', (validate, good, bad) => {
  // Comparing the leftovers with an empty list makes a failure name the offending texts.
  expect(good.filter(text => !validate(text))).toEqual([])
  // Empty, null and undefined input is refused by every validator listed.
  expect([...bad, '', null, undefined].filter(validate)).toEqual([])
})
