/*
 * Checks what players type about themselves and answers with booleans, except for the password,
 * where each rule has its own flag. A missing text is refused like an empty one. Month, day and
 * year are each judged alone through `isWithin`, while `validateDate` and `validateAge` join the
 * parts and leave the calendar to dayjs.
 */
import {US_STATES} from '@dfs/constants/states'
import {dayjs} from '@dfs/formats/dates'
import {isEmailAddress} from '@platform/account/isEmailAddress'

type Text = string | null | undefined
type DatePart = string | number

const MINIMUM_AGE = 18
/** Accepted beside the states that a player can live in. */
const TERRITORIES = ['FM', 'GU', 'MH', 'MP', 'PR', 'PW', 'VI']

export {isEmailAddress as validateEmail}

export type PasswordCheck = {
  passwordLength: boolean
  passwordLetter: boolean
  passwordNumber: boolean
  valid: boolean
}

export function validatePassword(password: Text): PasswordCheck {
  const text = password ?? ''
  const passwordLength = text.length >= 6
  // Either case will do, but only the letters A to Z count.
  const passwordLetter = /[A-Z]/i.test(text)
  const passwordNumber = /\d/.test(text)
  const valid = passwordLength && passwordLetter && passwordNumber
  return {passwordLength, passwordLetter, passwordNumber, valid}
}

export function validateUsername(username: Text): boolean {
  // `\w` covers ASCII letters, digits and the underscore, so 'jané' and 'jane-q' fail.
  return /^\w{4,15}$/.test(username ?? '')
}

export function validatePhoneNumber(phoneNumber: Text): boolean {
  // Separators count as characters: '555-123-4567' has 12 and is refused.
  return phoneNumber?.length === 10
}

export function validateZip(zip: Text): boolean {
  return /^\d{5}$/.test(zip ?? '')
}

export {validateZip as isZipValid}

export function isNameValid(name: Text): boolean {
  return !!name
}

export function validateState(state: Text): boolean {
  // ' ny ' becomes 'NY' before the lookup.
  const code = (state ?? '').trim().toUpperCase()
  return [...US_STATES, ...TERRITORIES].includes(code)
}

/** A text that starts with no digit reads as no number. */
function leadingNumber(text: string): number {
  return Number.parseInt(/^\d+/.exec(text)?.[0] ?? '', 10)
}

function isWithin(text: Text, length: number, from: number, to: number) {
  if (text?.length !== length) return false
  const number = leadingNumber(text)
  // `leadingNumber` gives NaN for 'a1', and NaN fails both comparisons.
  return number >= from && number <= to
}

export function validateMonth(month: Text): boolean {
  return isWithin(month, 2, 1, 12)
}

export function validateDay(day: Text): boolean {
  return isWithin(day, 2, 1, 31)
}

export function validateYear(year: Text): boolean {
  // The upper limit is the current year, read at each call.
  return isWithin(year, 4, 0, dayjs().year())
}

type DateParts = {year: DatePart; month: DatePart; day: DatePart}

export function validateDate({year, month, day}: DateParts): boolean {
  // The strict flag refuses 2023-02-29, which dayjs would otherwise roll over to 1 March, and also
  // one-digit parts.
  return dayjs(`${year}-${month}-${day}`, 'YYYY-MM-DD', true).isValid()
}

/** Whether somebody born on this day is of age; the birthday itself counts. */
export function validateAge({year, month, day}: DateParts): boolean {
  // Not strict, so '5' and '05' both work as a month. Empty parts give an invalid date, which
  // compares as false.
  const birthday = dayjs(`${year}-${month}-${day}`, 'YYYY-M-D')
  return birthday.isSameOrBefore(dayjs().subtract(MINIMUM_AGE, 'year'), 'day')
}
