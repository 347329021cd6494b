/*
 * Checks the form's rules as plain functions, starting from one valid player and changing a field
 * at a time.
 */
import {detailsOf, EMPTY_FORM, isFieldWrong, isFormValid} from './identityRules'

const robin = {
  ...EMPTY_FORM,
  firstName: 'Robin',
  lastName: 'Rookie',
  address: '1 Fairway',
  zip: '15222',
  city: 'Pittsburgh',
  state: 'PA',
  dobMonth: '02',
  dobDay: '28',
  dobYear: '1990',
}

// Passing true for hasEmail takes the address out of the question, so each row's own change
// decides the outcome.
test.each([
  ['all that is needed', {}, true],
  ['no last name', {lastName: ''}, false],
  ['a short ZIP code', {zip: '1522'}, false],
  ['a month without its zero', {dobMonth: '2'}, false],
  ['a day that the month lacks', {dobDay: '30'}, false],
  ['a year to come', {dobYear: '2999'}, false],
  ['half a social security number', {ssnLast4: '123'}, false],
  ['the end of one', {ssnLast4: '1234'}, true],
])('%s', (_, change, isValid) => {
  expect(isFormValid({...robin, ...change}, true)).toBe(isValid)
})

test('an address is asked for only where none is known', () => {
  expect(isFormValid(robin, false)).toBe(false)
  expect(isFormValid({...robin, email: 'robin@pelto.test'}, false)).toBe(true)
  // An empty address isn't marked as wrong, though it keeps the form from being valid.
  expect(isFieldWrong(robin, 'email')).toBe(false)
  expect(isFieldWrong({...robin, email: 'robin@'}, 'email')).toBe(true)
})

test('what wasn’t typed isn’t sent', () => {
  const {email: _, ssnLast4: __, ...details} = robin
  // toEqual passes over undefined keys, but an empty email or ssnLast4 left in the result would
  // fail here.
  expect(detailsOf(robin)).toEqual(details)
  expect(detailsOf({...robin, ssnLast4: '1234'}).ssnLast4).toBe('1234')
})
