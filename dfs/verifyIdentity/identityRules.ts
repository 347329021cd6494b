/*
 * Decides when the identity form may be sent and shapes what is sent. isFieldWrong judges one text
 * for marking it, isFormValid the whole form; both lean on the same validators.
 */
import {
  validateDate,
  validateDay,
  validateEmail,
  validateMonth,
  validateState,
  validateYear,
  validateZip,
} from '@dfs/account/validators'
import type {IdentityDetails} from '@dfs/services/UserService'

/**
 * Optional details become plain strings here too; empty text stands for "not typed".
 */
export type IdentityForm = Record<keyof IdentityDetails | 'email', string>

export const EMPTY_FORM: IdentityForm = {
  email: '',
  firstName: '',
  lastName: '',
  address: '',
  zip: '',
  city: '',
  state: '',
  dobMonth: '',
  dobDay: '',
  dobYear: '',
  ssnLast4: '',
}

/**
 * Empty passes because the digits are optional; '123' fails.
 */
const isSsnValid = (text: string) => !text || /^\d{4}$/.test(text)

const CHECKS = {
  email: validateEmail,
  zip: validateZip,
  dobMonth: validateMonth,
  dobDay: validateDay,
  dobYear: validateYear,
  ssnLast4: isSsnValid,
}

/** Whether a field's text is begun and not, or not yet, what it must be. */
export const isFieldWrong = (form: IdentityForm, field: keyof typeof CHECKS) =>
  !!form[field] && !CHECKS[field](form[field])

/**
 * validateDate comes on top of the separate checks, since only the three parts together show that
 * 30 February doesn't exist.
 */
export function isFormValid(form: IdentityForm, hasEmail: boolean): boolean {
  const {firstName, lastName, address, city, state, zip, ssnLast4} = form
  const {dobYear: year, dobMonth: month, dobDay: day} = form
  return (
    (hasEmail || validateEmail(form.email)) &&
    [firstName, lastName, address, city].every(text => !!text) &&
    validateZip(zip) &&
    validateState(state) &&
    validateMonth(month) &&
    validateDay(day) &&
    validateYear(year) &&
    validateDate({year, month, day}) &&
    isSsnValid(ssnLast4)
  )
}

/** Whoever was born in May writes 5. */
export const withZero = (text: string) =>
  /^[1-9]$/.test(text) ? `0${text}` : text

/**
 * The email is dropped because it is saved by a call of its own, and empty digits leave no key
 * behind.
 */
export function detailsOf({
  email: _,
  ssnLast4,
  ...details
}: IdentityForm): IdentityDetails {
  return ssnLast4 ? {...details, ssnLast4} : details
}
