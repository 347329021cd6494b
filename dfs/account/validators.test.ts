/*
 * Runs the validators over tables of accepted and refused texts, then checks passwords, real dates
 * and age separately. The clock is fixed for the whole file, because the year and age checks
 * depend on today.
 */
import {
  validateAge,
  validateDate,
  validateDay,
  validateEmail,
  validateMonth,
  validatePassword,
  validatePhoneNumber,
  validateState,
  validateUsername,
  validateYear,
  validateZip,
} from './validators'

beforeAll(() => {
  // Months count from 0, so this is 20 May 2026, at noon local time.
  jest.useFakeTimers({now: new Date(2026, 4, 20, 12)})
})
afterAll(() => {
  jest.useRealTimers()
})

// '1a' is a month because only the leading digits are read, and 1 lies within 1 to 12.
test.each([
  ['e-mail', validateEmail, ['a.b+c@mail.example.com', 'A@B.CO']],
  ['username', validateUsername, ['jane', 'Jane_Q_Public15']],
  ['phone number', validatePhoneNumber, ['5551234567']],
  ['zip code', validateZip, ['01234']],
  ['state', validateState, [' ny ', 'DC', 'PR']],
  ['month', validateMonth, ['07', '12', '1a']],
  ['day', validateDay, ['01', '31']],
  ['year', validateYear, ['2026', '1900']],
])('takes a %s', (_, isValid, texts) => {
  // The text stands on both sides so that a failure shows which one it was.
  for (const text of texts) expect([text, isValid(text)]).toEqual([text, true])
})

// ' 7' has the right length for a month, but doesn't start with a digit.
test.each([
  [
    'e-mail',
    validateEmail,
    ['a@b', 'a b@c.com', 'a@b.c1', `${'a'.repeat(251)}@b.com`, '', undefined],
  ],
  ['username', validateUsername, ['abc', 'a'.repeat(16), 'jane-q', 'jané']],
  ['phone number', validatePhoneNumber, ['555123456', undefined]],
  ['zip code', validateZip, ['1234', '123456', '1234a']],
  ['state', validateState, ['XX', '', undefined]],
  ['month', validateMonth, ['7', '13', '00', 'a1', ' 7']],
  ['day', validateDay, ['32', '00', '1']],
  ['year', validateYear, ['2027', '26']],
])('refuses a %s', (_, isValid, texts) => {
  for (const text of texts) expect([text, isValid(text)]).toEqual([text, false])
})

// Each password after the first breaks just one rule, so a mixed-up flag would show.
test.each([
  ['abcde1', []],
  ['abcd1', ['passwordLength']],
  ['123456', ['passwordLetter']],
  ['abcdef', ['passwordNumber']],
])('the password %s lacks %j', (password, lacking) => {
  // With `valid` taken out, `parts` holds only the flags of the single rules.
  const {valid, ...parts} = validatePassword(password)
  expect(valid).toBe(lacking.length === 0)
  expect(
    Object.entries(parts).flatMap(([part, ok]) => (ok ? [] : part)),
  ).toEqual(lacking)
})

// The last row is refused for its form: month and day need two digits.
test.each([
  ['2024', '02', '29', true],
  ['2023', '02', '29', false],
  ['2023', '2', '9', false],
])('the date %s-%s-%s', (year, month, day, isReal) => {
  expect(validateDate({year, month, day})).toBe(isReal)
})

// 18 years before the fixed day is 20 May 2008; somebody born on the 21st is one day short.
test.each([
  ['the 18th birthday', '2008', '05', '20', true],
  ['a day before it', '2008', '5', '21', false],
  ['no date', '', '', '', false],
])('of age on %s', (_, year, month, day, isOfAge) => {
  expect(validateAge({year, month, day})).toBe(isOfAge)
})
